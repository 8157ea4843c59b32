namespace Brast.UI;

/// <summary>A screen that shows how far loading is, and what went wrong.</summary>
public abstract class LoadingPanel : UIPanel
{
    public override void Invoke(int msgID, object?[] args)
    {
        switch (msgID)
        {
            case LoadingExecutor.MSG_SetProcess:
                SetProcess((float)args[0]!);
                break;
            case LoadingExecutor.MSG_ShowError:
                ShowError((string)args[0]!);
                break;
        }
    }

    /// <param name="value">From 0 to 1.</param>
    protected abstract void SetProcess(float value);

    /// <summary>The game can't start: says why, and where to read more.</summary>
    protected abstract void ShowError(string text);
}
