namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A rainy night of ghosts, with a sword and little else.</summary>
public abstract class GhostStage : StageDefinition
{
    private readonly NamespaceID[] blueprints;

    protected GhostStage(string nsp, string name, params NamespaceID[] blueprints) : base(nsp, name)
    {
        this.blueprints = blueprints;
        AddBehaviour(new WaveStageBehaviour(this) { SpawnFlagZombie = false });
        AddBehaviour(new WhackAGhostBehaviour(this));
        AddBehaviour(new FinalWaveClearBehaviour(this));
        AddBehaviour(new GemStageBehaviour(this));
        AddBehaviour(new StarshardStageBehaviour(this));
        AddBehaviour(new RedstoneDropStageBehaviour(this));
        AddBehaviour(new SpeedUpStageBehaviour(this, 3, 5));
    }

    public override void OnSetup(LevelEngine level)
    {
        base.OnSetup(level);
        level.StartRain();
    }

    public override void OnStart(LevelEngine level)
    {
        base.OnStart(level);
        level.GiveBlueprints(blueprints);
    }
}
