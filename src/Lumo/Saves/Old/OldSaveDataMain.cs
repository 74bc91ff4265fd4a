using Lumo.NBT;

namespace Lumo.Saves.Old;

/// <summary>A player's way through the story.</summary>
public sealed class OldSaveDataMain
{
    private const int DIFFICULTIES = 132;
    private const string FIRST_MAP = "lumo:halloween_map";

    public byte version { get; private init; }
    public byte currentLevel { get; private init; }
    public byte[] levelDifficulties { get; private init; } = [];
    public string? lastMap { get; private init; }
    public byte sidePlot { get; private init; }
    public bool moneyFound { get; private init; }
    public int money { get; private init; }
    public bool starshardLearnt { get; private init; }
    public bool triggerLearnt { get; private init; }
    public byte cardSlots { get; private init; }
    public byte starshardSlots { get; private init; }
    public bool obsidianFirstAid { get; private init; }
    /// <summary>One bit for each.</summary>
    public short upgrades { get; private init; }
    public bool nightmare { get; private init; }

    public static OldSaveDataMain FromNBT(NBTData data)
    {
        var isFirst = NBTHelper.LoadByte(data, "version") == 0;
        string Key(string name) => isFirst ? "lumo:" + name : name;
        return new OldSaveDataMain
        {
            version = isFirst ? (byte)0 : (byte)1,
            currentLevel = NBTHelper.LoadByte(data, Key("current_level")),
            levelDifficulties = NBTHelper.LoadByteArray(data, Key("level_difficulties")) ?? new byte[DIFFICULTIES],
            lastMap = NBTHelper.LoadString(data, Key("last_map"), FIRST_MAP),
            sidePlot = NBTHelper.LoadByte(data, Key("side_plot")),
            moneyFound = NBTHelper.LoadBool(data, Key("money_found")),
            money = NBTHelper.LoadInt(data, Key("money")),
            starshardLearnt = NBTHelper.LoadBool(data, Key("starshard_learnt")),
            triggerLearnt = NBTHelper.LoadBool(data, Key("trigger_learnt")),
            cardSlots = NBTHelper.LoadByte(data, Key("card_slots")),
            starshardSlots = NBTHelper.LoadByte(data, Key("starshard_slots")),
            obsidianFirstAid = NBTHelper.LoadBool(data, Key("obsidian_first_aid")),
            upgrades = NBTHelper.LoadShort(data, isFirst ? "lumo:taboos" : "upgrades"),
            nightmare = !isFirst && NBTHelper.LoadBool(data, "nightmare"),
        };
    }
}
