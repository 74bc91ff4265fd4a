namespace Lumo.Vanilla.Identifiers;

/// <summary>What the player unlocks in the base content.</summary>
public static class VanillaUnlockID
{
    public static readonly NamespaceID halloween5 = GetStage("halloween_5");
    public static readonly NamespaceID halloween11 = GetStage("halloween_11");
    public static readonly NamespaceID dream5 = GetStage("dream_5");
    public static readonly NamespaceID dream7 = GetStage("dream_7");
    public static readonly NamespaceID dream11 = GetStage("dream_11");
    public static readonly NamespaceID castle1 = GetStage("castle_1");
    public static readonly NamespaceID castle5 = GetStage("castle_5");
    public static readonly NamespaceID mausoleum6 = GetStage("mausoleum_6");
    public static readonly NamespaceID trigger = Get("trigger");
    public static readonly NamespaceID starshard = Get("starshard");
    public static readonly NamespaceID money = Get("money");
    public static readonly NamespaceID enteredDream = Get("entered_dream");
    public static readonly NamespaceID enteredOmbrevale = Get("entered_ombrevale");
    public static readonly NamespaceID dreamIsNightmare = Get("dream_is_nightmare");
    public static readonly NamespaceID palaceFinal = Get("talk.palace_final");
    public static readonly NamespaceID obsidianFirstAid = Get("obsidian_first_aid");
    public static readonly NamespaceID ghostBuster = Get("achievement.ghost_buster");
    public static readonly NamespaceID doubleTrouble = Get("achievement.double_trouble");
    public static readonly NamespaceID songlureDrown = Get("achievement.songlure_drown");
    public static readonly NamespaceID returnToSender = Get("achievement.return_to_sender");
    public static readonly NamespaceID mesmerisedMatchup = Get("achievement.mesmerised_matchup");
    public static readonly NamespaceID bonebreaker = Get("achievement.bonebreaker");
    public static readonly NamespaceID reforged = Get("achievement.reforged");
    public static readonly NamespaceID overdraw = Get("achievement.overdraw");
    public static readonly NamespaceID railgun = Get("achievement.railgun");
    public static readonly NamespaceID midasTouchdown = Get("achievement.midas_touchdown");
    public static readonly NamespaceID sculptingStrike = Get("achievement.sculpting_strike");
    public static readonly NamespaceID letThemEatCake = Get("achievement.let_them_eat_cake");
    public static readonly NamespaceID brokenLantern = Get("artifact.broken_lantern");
    public static readonly NamespaceID bottledBlackhole = Get("artifact.bottled_blackhole");
    public static readonly NamespaceID magmaStone = Get("artifact.magma_stone");
    public static readonly NamespaceID blueprintSlot1 = Get("blueprint_slot.1");

    /// <summary>The unlock that records that a stage was cleared.</summary>
    public static NamespaceID GetStage(string stageName) => Get(LogicUnlockNames.GetLevelClearUnlock(stageName));
    public static NamespaceID Get(string name) => new(Global.BuiltinNamespace, name);
}
