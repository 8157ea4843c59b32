using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Dev.Kills;

/// <summary>
/// Stops a process between two instructions, as a kill would, and lets it go on. What it leaves on the disk at that
/// moment is what a kill would have left; and the next moment doesn't have to wait for a new start. Linux only.
/// </summary>
static class Freezer
{
    const int Continue = 18;
    const int Stop = 19;

    /// <summary>Returns when the process goes on.</summary>
    public static void FreezeMyself() => Check(Send(Environment.ProcessId, Stop));

    /// <summary>Waits until a process that freezes itself stands still with all its threads.</summary>
    /// <returns>False when it has ended instead.</returns>
    public static bool WaitFor(Process process)
    {
        while (!process.HasExited)
        {
            if (Directory.GetDirectories($"/proc/{process.Id}/task").All(IsStill))
                return true;
            Thread.Sleep(1);
        }
        return false;
    }

    public static void Thaw(Process process) => Check(Send(process.Id, Continue));

    /// <summary>The state follows the thread's name, which is in brackets and may hold anything.</summary>
    static bool IsStill(string thread)
    {
        string text = File.ReadAllText(Path.Combine(thread, "stat"));
        return text[text.LastIndexOf(')') + 2] == 'T';
    }

    static void Check(int result)
    {
        if (result != 0)
            throw new InvalidOperationException($"the signal can't be sent: {Marshal.GetLastPInvokeErrorMessage()}");
    }

    [DllImport("libc", EntryPoint = "kill", SetLastError = true)]
    static extern int Send(int process, int signal);
}
