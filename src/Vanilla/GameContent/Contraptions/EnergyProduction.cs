namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>How machines make energy.</summary>
internal static class EnergyProduction
{
    private const float GLOW_TIME = 30;

    /// <summary>One tick; true when something is ready. Where there is to be no energy, the work begins anew.</summary>
    public static bool Run(Entity entity, FrameTimer timer)
    {
        timer.Run(entity.GetProduceSpeed());
        if (entity.Level.IsNoEnergy())
            timer.Frame = timer.MaxFrame;
        return timer.Expired;
    }

    /// <summary>Brightens for a second before something is ready, and fades as slowly.</summary>
    public static Color GetGlow(Color glow, FrameTimer timer)
    {
        var alpha = timer.Frame < GLOW_TIME ? 1 - Math.Clamp(timer.Frame / GLOW_TIME, 0, 1) : MathF.Max(glow.A - 1 / GLOW_TIME, 0);
        return new Color(1, 1, 1, alpha).Rounded;
    }

    /// <summary>Working for the other side, a machine burns as much as it would have given.</summary>
    public static void Burn(LevelEngine level, NamespaceID pickup, int usualValue) =>
        level.AddEnergy(-(level.Content.GetEntityDefinition(pickup)?.GetEnergyValue() ?? usualValue));
}
