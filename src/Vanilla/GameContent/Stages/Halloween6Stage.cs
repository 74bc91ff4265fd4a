namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The chapter's night of ghosts, with a sword and little else.</summary>
[AutoStageDefinition(VanillaStageNames.halloween6)]
public class Halloween6Stage : StageDefinition
{
    private static readonly NamespaceID[] blueprints = [VanillaContraptionID.glowstone, VanillaContraptionID.obsidian, VanillaContraptionID.punchton];

    public Halloween6Stage(string nsp, string name) : base(nsp, name)
    {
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
        level.SetSeedSlotCount(blueprints.Length);
        level.FillSeedPacks(blueprints);
    }
}
