/*
 * Disables a grid cell for 120 seconds, makes it count as dry land and covers it with a golden
 * model. OnCreate starts two timers: a short one for the opening flash and a long one for the
 * buff's life. PostUpdate runs both, works out how far the gold has burnt away, hands the result
 * to the model and only then checks for the end.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Grids;

/// <summary>Ground turned to gold: nothing can stand on it for two minutes.</summary>
[AutoBuffDefinition(VanillaBuffNames.Grid.goldenGrid)]
public class GoldenGridBuff : BuffDefinition
{
    public const float FLASH_SECONDS = 1;
    public const float MAX_TIMEOUT_SECONDS = 120;

    public static readonly NamespaceID MODEL_KEY = VanillaModelKeys.goldenGrid;
    public static readonly VanillaBuffPropertyMeta<float> PROP_DISAPPEAR_VALUE = new("disappear_value");
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_FLASH_TIMER = new("flash_timer");
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMEOUT_TIMER = new("timeout_timer");

    public GoldenGridBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicGridProps.IS_WATER, false, 0));
        AddModifier(new BooleanModifier(LogicGridProps.DISABLED, true, 0));
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, MODEL_KEY, VanillaModelID.goldenGrid);
    }

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        buff.SetProperty(PROP_FLASH_TIMER, TimerHelper.NewSecondTimer(FLASH_SECONDS));
        buff.SetProperty(PROP_TIMEOUT_TIMER, TimerHelper.NewSecondTimer(MAX_TIMEOUT_SECONDS));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        UpdateModel(buff);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        buff.GetProperty(PROP_FLASH_TIMER)?.Run();
        var timer = buff.GetProperty(PROP_TIMEOUT_TIMER);
        timer?.Run();
        var change = timer?.GetPassedPercentage() >= 0.5f ? 0.1f : 0;
        // In the first half change is 0 and the value only halves, so it stays 0 if it began
        // there. From 60 seconds on it goes 0.1, 0.15, 0.175 and nears 0.2, where 0.1 + 0.5 * 0.2
        // gives 0.2 again.
        buff.SetProperty(PROP_DISAPPEAR_VALUE, change + 0.5f * buff.GetProperty(PROP_DISAPPEAR_VALUE));
        UpdateModel(buff);
        // A buff without a timer is removed too, as it could otherwise never expire.
        if (timer is null or { Expired: true })
            buff.Remove();
    }

    private static void UpdateModel(Buff buff)
    {
        if (buff.Target is not LawnGrid grid || buff.GetInsertedModel(MODEL_KEY) is not { } model)
            return;
        // Without a flash timer the colour offset is black, which adds nothing.
        var flash = buff.GetProperty(PROP_FLASH_TIMER)?.GetTimeoutPercentage() ?? 0;
        model.SetModelProperty("GridType", grid.GetGridModelType());
        model.SetShaderFloat(ShaderProperties.BURN_VALUE, buff.GetProperty(PROP_DISAPPEAR_VALUE));
        model.SetShaderColor(ShaderProperties.COLOR_OFFSET, new Color(flash, flash, flash));
        model.ApplyShaderProperties();
    }
}
