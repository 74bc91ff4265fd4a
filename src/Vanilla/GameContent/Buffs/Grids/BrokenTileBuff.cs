/*
 * Disables a grid cell for 180 seconds and shows a crater model on it. Break is the way in: it
 * adds the buff, or restarts the timer of the one already there. After that PostUpdate runs the
 * timer and passes the cell's type and the crater's age to the model.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Grids;

/// <summary>A crater: nothing can stand in it for three minutes.</summary>
[AutoBuffDefinition("broken_tile")]
public class BrokenTileBuff : BuffDefinition
{
    public const float MAX_TIMEOUT_SECONDS = 180;

    public static readonly NamespaceID MODEL_KEY = VanillaModelKeys.brokenTile;
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMEOUT_TIMER = new("timeout_timer");

    private const int SORTING_ORDER = 100;

    public BrokenTileBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicGridProps.DISABLED, true, 0));
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, MODEL_KEY, VanillaModelID.brokenTile);
    }

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        buff.SetProperty(PROP_TIMEOUT_TIMER, TimerHelper.NewSecondTimer(MAX_TIMEOUT_SECONDS));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // Sets the model up at once, so that it need not wait for the first update.
        UpdateModel(buff);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        buff.RunTimerOrRemove(PROP_TIMEOUT_TIMER);
        UpdateModel(buff);
    }

    public static void Break(LawnGrid grid)
    {
        // Renewing the existing buff keeps a cell broken twice from carrying two craters and two
        // timers.
        if (grid.GetFirstBuff<BrokenTileBuff>() is { } existing)
            existing.GetProperty(PROP_TIMEOUT_TIMER)?.Reset();
        else
            grid.AddBuff<BrokenTileBuff>();
    }

    private static void UpdateModel(Buff buff)
    {
        if (buff.Target is not LawnGrid grid || buff.GetInsertedModel(MODEL_KEY) is not { } model)
            return;
        model.SetModelProperty("GridType", grid.GetGridModelType());
        // Turns true after 90 of the 180 seconds. Without a timer the comparison is with null and
        // gives false.
        model.SetModelProperty("Decayed", buff.GetProperty(PROP_TIMEOUT_TIMER)?.GetPassedPercentage() >= 0.5f);
        model.SortingOrder = SORTING_ORDER;
    }
}
