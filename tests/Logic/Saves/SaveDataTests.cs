namespace Lumo.Logic.Tests.Saves;

public class SaveDataTests
{
    private static readonly NamespaceID normal = new("lumo", "normal");

    // As files have it, which other versions of the game read.
    private const string SAVED =
        """
        { "_t" : "SerializableLogicSaveData", "version" : 0, "spaceName" : "lumo", "stats" : { "categories" : [{ "name" : "enemy_neutralize",
        "entries" : [{ "_id" : "lumo:walker", "value" : NumberLong("4294967296") }] }], "directEntries" : [{ "_id" : "jumps", "value" : NumberLong(5) },
        { "_id" : "falls" }], "playTimeMilliseconds" : NumberLong(90) }, "endlessRecords" : [{ "_id" : "roof", "currentFlag" : 12 }],
        "levelDifficultyRecords" : [{ "_id" : "prologue", "difficulties" : ["lumo:normal"] }],
        "unlocks" : ["blueprint_slot.1", "blueprint_slot.3", "level.prologue"],
        "mapPresetConfigs" : null, "lastMapID" : "lumo:halloween", "mapTalkID" : null, "money" : 250, "lastSelection" : { "blueprints" :
        [{ "_id" : "lumo:block" }, { "_id" : "lumo:block", "isCommandBlock" : true }], "artifacts" : [{ "_id" : "lumo:lamp" }] },
        "artifactSlots" : 0, "blueprintSlots" : 0, "starshardSlots" : 0 }
        """;

    private readonly Mod mod = Battle.Content.Mods[0];

    [Fact]
    public void Are_saved_member_by_member() => Assert.Equal(SAVED.Replace('\n', ' '), Write(CreateData()));

    [Fact]
    public async Task Come_back_in_a_fresh_process()
    {
        using var folder = new TemporaryFolder();
        var text = Write(CreateData());
        Assert.True(SerializeHelper.WriteCompressedStringFile(folder.File("user.dat"), text));

        await FreshProcess.RewriteSaveData(folder.File("user.dat"), folder.File("copy.dat"));

        Assert.Equal(text, SerializeHelper.ReadCompressed(folder.File("copy.dat")));
    }

    [Fact]
    public void Come_back_without_the_entries_that_have_no_name()
    {
        var data = Read(
            """
            { "spaceName" : "lumo", "unlocks" : [], "stats" : { "categories" : [null, { "entries" : [] }, { "name" : "kills", "entries" :
            [{ "value" : NumberLong(1) }, { "_id" : "lumo:walker", "value" : NumberLong(2) }] }], "something" : { "new" : true } },
            "endlessRecords" : [{ "currentFlag" : 3 }], "levelDifficultyRecords" : [{ "_id" : "prologue", "difficulties" : ["lumo:normal", "?", null] }] }
            """);

        Assert.Equal(["kills"], data.GetAllStats().GetAllCategoryNames());
        Assert.Equal(2, data.GetStat("kills", SmallMod.WALKER));
        Assert.Equal([normal], data.GetLevelDifficultyRecords("prologue"));
    }

    [Theory]
    [InlineData("""{ "unlocks" : [] }""", "spaceName")]
    [InlineData("""{ "spaceName" : "lumo" }""", "unlocks")]
    public void Are_refused_without_their_essentials(string text, string missing) =>
        Assert.Contains(missing, Assert.Throws<MissingSerializeDataException>(() => Read(text)).Message);

    [Theory]
    [InlineData(0, -5, 0)]
    [InlineData(100, -250, 0)]
    [InlineData(999900, 1000, 999990)]
    [InlineData(999900, int.MaxValue, 999990)]
    public void Keep_money_within_its_bounds(int money, int added, int expected)
    {
        var saves = new Battle().Game.Saves;
        saves.SetMoney(money);
        saves.AddMoney(added);
        Assert.Equal(expected, saves.GetMoney());
    }

    [Fact]
    public void Count_unlocked_slots()
    {
        var battle = new Battle();
        Assert.Equal((6, 1, 3), Slots());
        foreach (var name in new[] { "blueprint_slot.1", "blueprint_slot.3", "artifact_slot.2", "starshard_slot.1", "other.1" })
            battle.Game.Saves.Unlock(SmallMod.Get(name));
        Assert.Equal((8, 2, 4), Slots());

        battle.Game.AddTrigger(new Trigger<EmptyCallbackParams>(
            LogicCallbacks.GET_BLUEPRINT_SLOT_COUNT, static (_, result) => result.SetValue(result.GetValue<int>() + 1), 0));
        Assert.Equal(9, battle.Game.Saves.GetBlueprintSlots());

        (int, int, int) Slots() => (battle.Game.Saves.GetBlueprintSlots(), battle.Game.Saves.GetArtifactSlots(), battle.Game.Saves.GetStarshardSlots());
    }

    [Fact]
    public void Keep_one_record_for_each_stage()
    {
        var data = new LogicSaveData("lumo");
        Assert.False(data.RemoveLevelDifficultyRecord("prologue", normal));
        data.AddLevelDifficultyRecord("prologue", normal);
        data.AddLevelDifficultyRecord("prologue", normal);
        Assert.Equal([normal], data.GetLevelDifficultyRecords("prologue"));
        Assert.True(data.RemoveLevelDifficultyRecord("prologue", normal));

        data.SetCurrentEndlessFlag("roof", 3);
        data.SetCurrentEndlessFlag("roof", 4);
        Assert.Equal(4, data.GetCurrentEndlessFlag("roof"));
        Assert.Single(data.ToSerializable().endlessRecords!);
    }

    private static LogicSaveData CreateData()
    {
        var data = new LogicSaveData("lumo") { LastMapID = new("lumo", "halloween") };
        data.SetMoney(250);
        data.SetStat("enemy_neutralize", SmallMod.WALKER, 1L << 32);
        data.SetDirectEntryStat("jumps", 5);
        data.SetDirectEntryStat("falls", 0);
        data.AddPlayTimeMilliseconds(90);
        data.SetCurrentEndlessFlag("roof", 12);
        data.AddLevelDifficultyRecord("prologue", normal);
        foreach (var name in new[] { "blueprint_slot.1", "blueprint_slot.3", "level.prologue" })
            data.Unlock(name);
        data.LastSelection = new([new(SmallMod.BLOCK), new(SmallMod.BLOCK, true)], [new(new("lumo", "lamp"))]);
        return data;
    }

    private static string Write(LogicSaveData data) => SerializeHelper.ToBson(data.ToSerializable());
    private ModSaveData Read(string text) => mod.LoadSaveData(text);
}
