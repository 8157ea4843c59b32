using Utility;

namespace Library.Examples;

/// <summary>Something that is always in one of several states.</summary>
public sealed class States
{
    sealed class Mood(string name, List<string> diary) : IFsmNode
    {
        public string Name => name;

        public void OnEnter() => diary.Add(name);

        public void OnUpdate(float deltaTime)
        {
        }

        public void OnExit()
        {
        }

        public void OnHandleMessage(object?[] datas) => diary.Add($"{name} hears {datas[0]}");
    }

    [Fact]
    public void A_graph_says_what_may_follow_what()
    {
        List<string> diary = [];
        var dog = new FiniteStateMachine { Graph = new(globalNode: "asleep") };
        foreach (string mood in new[] { "asleep", "hungry", "happy" })
            dog.AddNode(new Mood(mood, diary));
        dog.Graph.AddTransition("asleep", ["hungry"]);
        dog.Graph.AddTransition("hungry", ["happy"]);

        dog.Run("asleep");
        dog.Transition("happy");
        dog.Transition("hungry");
        dog.HandleMessage("a bark");

        Assert.Equal(["asleep", "hungry", "hungry hears a bark"], diary);
    }

    [Fact]
    public void A_procedure_goes_from_step_to_step()
    {
        List<string> diary = [];
        var morning = new ProcedureFsm();
        morning.AddNode(new Mood("wake up", diary));
        morning.AddNode(new Mood("eat", diary));
        morning.Run();
        morning.SwitchNext();

        Assert.Equal("eat", morning.Current);
    }
}
