namespace Orvane_Tools.Core;

/// <summary>Can be made as good as new, so that a pool may lend it again.</summary>
public interface IReusable
{
    void Reuse();
}
