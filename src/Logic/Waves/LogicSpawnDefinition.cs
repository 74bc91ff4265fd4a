namespace Lumo.Logic.Waves;

/// <summary>An enemy of the waves whose three behaviours are given to it.</summary>
public class LogicSpawnDefinition(string nsp, string name) : SpawnDefinition(nsp, name)
{
    private ISpawnInLevelBehaviour inLevelBehaviour = null!;
    private ISpawnPreviewBehaviour previewBehaviour = null!;
    private ISpawnEndlessBehaviour endlessBehaviour = null!;

    public void SetBehaviours(
        ISpawnInLevelBehaviour inLevelBehaviour, ISpawnPreviewBehaviour previewBehaviour, ISpawnEndlessBehaviour endlessBehaviour)
    {
        this.inLevelBehaviour = inLevelBehaviour;
        this.previewBehaviour = previewBehaviour;
        this.endlessBehaviour = endlessBehaviour;
    }

    public override ISpawnPreviewBehaviour GetPreviewBehaviour() => previewBehaviour;
    public override ISpawnInLevelBehaviour GetInLevelBehaviour() => inLevelBehaviour;
    public override ISpawnEndlessBehaviour GetEndlessBehaviour() => endlessBehaviour;
}
