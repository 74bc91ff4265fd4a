namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.whackAGhost)]
public class WhackAGhostStage : StageDefinition
{
    private static readonly NamespaceID[] blueprints = [VanillaContraptionID.glowstone, VanillaContraptionID.obsidian, VanillaContraptionID.gravityPad];

    public WhackAGhostStage(string nsp, string name) : base(nsp, name)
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
