namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A board, a pearl, and a wall of enemies.</summary>
[AutoStageDefinition(VanillaStageNames.breakout)]
public class BreakoutStage : StageDefinition
{
    private const int BOARD_COLUMN = 1;
    private const int BOARD_LANE = 2;
    private const float BOARD_HEIGHT = 32;
    private const int HELD_PRIORITY = 100;

    private static readonly NamespaceID[] blueprints = [VanillaBlueprintID.returnPearl, VanillaBlueprintID.lengthenBoard, VanillaBlueprintID.addPearl];

    public BreakoutStage(string nsp, string name) : base(nsp, name)
    {
        AddBehaviour(new WaveStageBehaviour(this));
        AddBehaviour(new FinalWaveClearBehaviour(this));
        AddBehaviour(new GemStageBehaviour(this));
        AddBehaviour(new RedstoneDropStageBehaviour(this));
        AddBehaviour(new SpeedUpStageBehaviour(this, 1, 2));
    }

    public override void OnSetup(LevelEngine level)
    {
        base.OnSetup(level);
        SpawnBoard(level);
    }

    public override void OnStart(LevelEngine level)
    {
        base.OnStart(level);
        level.GiveBlueprints(blueprints);
        level.SetPickaxeActive(false);
        level.SetStarshardActive(false);
        level.SetTriggerActive(false);
        level.ShowTip(VanillaStrings.ADVICE_BREAKOUT);
    }

    public override void OnUpdate(LevelEngine level)
    {
        base.OnUpdate(level);
        if ((level.FindFirstEntity(VanillaEffectID.breakoutBoard) ?? SpawnBoard(level)) is not { } board)
            return;
        if (level.GetHeldItemType() != LogicHeldTypes.none)
            return;
        level.SetHeldItem(VanillaHeldTypes.breakoutBoard, HELD_PRIORITY, builder =>
        {
            builder.SetEntityID(board.ID);
            builder.SetCannotCancel(true);
        });
    }

    public static Entity? SpawnBoard(LevelEngine level)
    {
        var position = new Vector3(level.GetEntityColumnX(BOARD_COLUMN), BOARD_HEIGHT, level.GetEntityLaneZ(BOARD_LANE));
        if (level.Spawn(VanillaEffectID.breakoutBoard, position, null) is not { } board)
            return null;
        BreakoutBoard.SpawnPearl(board);
        return board;
    }
}
