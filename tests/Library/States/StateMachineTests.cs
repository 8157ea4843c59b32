/*
 * Checks a state machine, a graph of allowed transitions and a procedure that goes through its
 * steps in order. The nodes write to a shared list: plus for entering, minus for leaving, the bare
 * name for an update. The list thus shows which calls came and in which order.
 */
using Utility;

namespace Library.Tests.States;

public sealed class StateMachineTests
{
    readonly List<string> heard = [];

    sealed class Node(string name, List<string> heard, string mark = "") : IFsmNode
    {
        public string Name => name;

        public void OnEnter() => heard.Add($"+{name}{mark}");

        public void OnUpdate(float deltaTime) => heard.Add($"{name}{mark}");

        public void OnExit() => heard.Add($"-{name}{mark}");

        public void OnHandleMessage(object?[] datas)
        {
        }
    }

    [Fact]
    public void Leaves_one_state_and_enters_the_next()
    {
        var machine = new FiniteStateMachine();
        machine.AddNode(new Node("a", heard));
        machine.AddNode(new Node("b", heard));
        // The name is taken, so this node is ignored; its mark never turns up in the list.
        machine.AddNode(new Node("a", heard, "second"));
        machine.Run("a");
        // Right after Run the previous node is the current one, so a is left and entered again.
        // The unknown name that follows changes nothing.
        machine.RevertToPreviousNode();
        machine.Transition("nowhere");
        machine.Transition("b");
        machine.Update(0.1f);
        machine.RevertToPreviousNode();
        Assert.Equal(["+a", "-a", "+a", "-a", "+b", "b", "-b", "+a"], heard);
        Assert.Equal(("a", "b"), (machine.CurrentNodeName, machine.PreviousNodeName));
        Assert.Throws<ArgumentNullException>(() => machine.Transition(""));
    }

    [Theory]
    [InlineData("a", "b", true)]
    [InlineData("b", "a", false)]
    [InlineData("b", "G", true)]
    [InlineData("c", "G", false)]
    public void A_graph_allows_what_is_listed_and_its_global_state(string from, string to, bool may)
    {
        var graph = new FsmGraph("G");
        graph.AddTransition("a", ["b"]);
        graph.AddTransition("b", []);
        // The first entry for a state stands, so b still can't go to a. The global state can be
        // reached from listed states only, which is why c is refused.
        graph.AddTransition("b", ["a"]);
        Assert.Equal(may, graph.CanTransition(from, to));
    }

    [Fact]
    public void A_procedure_stays_within_its_steps()
    {
        var procedure = new ProcedureFsm();
        // Without steps this does nothing.
        procedure.Run();
        procedure.AddNode(new Node("a", heard));
        procedure.AddNode(new Node("b", heard));
        procedure.Run();
        // At the first step there is no way back, and at the last none forward; the second
        // SwitchNext therefore leaves Previous at a.
        procedure.SwitchLast();
        Assert.Equal("a", procedure.Current);
        procedure.SwitchNext();
        procedure.SwitchNext();
        Assert.Equal(("b", "a"), (procedure.Current, procedure.Previous));
    }
}
