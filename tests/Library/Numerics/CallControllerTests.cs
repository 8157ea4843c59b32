using Orvane_Tools.Core;

namespace Library.Tests.Numerics;

public sealed class CallControllerTests
{
    readonly CallController<string> controller = new();
    string heard = "";

    void A(string text) => heard += "A" + text;
    void B(string text) => heard += "B" + text;
    void C(string text) => heard += "C" + text;

    string Call(string text = "")
    {
        heard = "";
        controller.Invoke(text);
        return heard;
    }

    [Fact]
    public void The_last_takes_the_place_of_one_that_left()
    {
        controller.AddListener(A);
        controller.AddListener(B);
        controller.AddListener(C);
        controller.AddListener(B);
        Assert.Equal("A1B1C1", Call("1"));
        controller.AddListener(B);
        controller.RemoveListener(A);
        Assert.Equal("CB", Call());
        Assert.Equal((2, false), (controller.Count, controller.ContainsListener(A)));
    }

    [Fact]
    public void Changes_wait_for_the_next_call()
    {
        void Changes(string text)
        {
            controller.RemoveListener(Changes);
            controller.AddListener(C);
        }

        controller.AddListener(Changes);
        controller.AddListener(A);
        Assert.Equal("A", Call());
        Assert.Equal("AC", Call());
    }

    [Fact]
    public void A_clear_ends_the_call_and_so_does_a_failure()
    {
        bool fails = true;
        void Breaks(string text)
        {
            if (fails)
                throw new InvalidOperationException();
            controller.Clear();
        }

        controller.AddListener(A);
        controller.AddListener(Breaks);
        controller.AddListener(B);
        Assert.Throws<InvalidOperationException>(() => Call());
        fails = false;
        Assert.Equal("A", Call());
        Assert.Equal((0, ""), (controller.Count, Call()));
    }

    [Fact]
    public void Has_room_for_many()
    {
        int calls = 0;
        for (int i = 0; i < 200; i++)
        {
            int own = i;
            controller.AddListener(_ => calls += own);
        }
        Call();
        Assert.Equal(199 * 200 / 2, calls);
    }
}
