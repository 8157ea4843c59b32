namespace Marrowfel.UI;

partial class QzAnimator
{
    public enum EState
    {
        STOP = 0,

        /// <summary>Waiting before the first round.</summary>
        DELAY = 1,

        PLAY = 2,

        /// <summary>Waiting between two rounds.</summary>
        INTERVAL = 3,

        /// <summary>On its way back.</summary>
        PINGPONG = 4,
    }

    public enum ELoopMode
    {
        ONCE = 0,
        LOOP = 1,

        /// <summary>To and fro.</summary>
        PINGPONG = 2,
    }

    /// <summary>What a start does while the last one is still running.</summary>
    public enum EBlendingMode
    {
        IGNORE_LATTER = 0,

        /// <summary>The running one jumps to its end, and the new one begins.</summary>
        SWITCH_TO_LATTER = 1,

        /// <summary>As the first, with an error in the log.</summary>
        THROW_EXCEPTION = 2,
    }
}
