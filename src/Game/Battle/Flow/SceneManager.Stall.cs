using Host;

namespace Marrowfel;

// Every step of a stage waits for somebody's answer; if one never comes, the stage is loaded again.
partial class SceneManager
{
    /// <summary>Loading or an end that lasts longer than this, in battle time, has lost an answer.</summary>
    const float Patience = 15;

    float stallTime;

    void StepStall(float time)
    {
        bool isWaiting = SceneState.Value is ESceneState.Loading or ESceneState.End
            && !IsAtCamp && !dungeonManager.IsChoosing && heldFight == null
            && !SceneCtrl.IsUnfinished;
        if (!isWaiting)
            return;
        stallTime += time;
        if (stallTime < Patience)
            return;
        Log.Error($"stage {Level.Value} stood still in {SceneState.Value}; it is loaded again");
        stallTime = 0;
        LoadScene(Variablematrix: true);
    }
}
