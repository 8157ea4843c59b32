using Utility;

namespace OrvaneSDK;

/// <summary>The time of a server, for threads that may wait for it.</summary>
public static class NetTimestampUtils
{
    /// <summary>Milliseconds since 1970. Whatever goes wrong is thrown, an answer that can't be true too.</summary>
    /// <param name="sendTimeout">In milliseconds, as the other one.</param>
    public static long RequestTimestampFromNtpThrowException(string server, int sendTimeout, int receiveTimeout) =>
        NetworkTime.Ask(server, TimeSpan.FromMilliseconds(sendTimeout + receiveTimeout)).GetAwaiter().GetResult();
}
