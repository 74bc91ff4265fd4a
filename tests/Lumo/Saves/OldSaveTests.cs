using System.Text;
using Lumo.NBT;
using Lumo.Saves.Old;

namespace Lumo.Tests.Saves;

/// <summary>Players of the game before this one keep what they had.</summary>
public sealed class OldSaveTests : IDisposable
{
    private readonly PlayerFolder player = new();
    private readonly TemporaryFolder old = new();

    public void Dispose()
    {
        player.Dispose();
        old.Dispose();
    }

    [Fact]
    public void Progress_comes_along()
    {
        WriteUsers((2, "Ann"), (5, "Bob"));
        Write(2, "main.dat", new()
        {
            ["version"] = (byte)0, ["lumo:current_level"] = (byte)12, ["lumo:side_plot"] = (byte)1, ["lumo:money"] = 1250, ["lumo:card_slots"] = (byte)8,
            ["lumo:level_difficulties"] = new byte[] { 0, 1, 2 }, ["lumo:last_map"] = "lumo:dream_map", ["lumo:taboos"] = (short)2,
        });
        Write(2, "achievements.dat", new() { ["earned"] = new byte[] { 5 } });
        var dream = new NBTData(new OrderedDictionary<string, NBTData> { ["current"] = 3, ["max"] = 9 });
        Write(2, "endless.dat", new() { ["flags"] = new NBTData(new OrderedDictionary<string, NBTData> { ["dream"] = dream }) });
        File.WriteAllBytes(Path.Combine(old.Path, "user5", "global", "lumo", "main.dat"), [10, 0, 0, 13, 0, 0]);

        var saves = player.Create();
        saves.ImportOldSaveData(OldSaveDataImporter.ImportFrom(old.Path));
        saves.Load();

        Assert.Equal((2, "Ann", "Bob"), (saves.GetCurrentUserIndex(), saves.GetUserName(2), saves.GetUserName(5)));
        Assert.Equal((1250, VanillaMapID.dream), (saves.GetMoney(), saves.GetLastMapID()));
        Assert.True(saves.IsLevelCleared(VanillaStageID.halloween11));
        Assert.False(saves.IsLevelCleared(VanillaStageID.dream1));
        Assert.Equal([VanillaDifficulties.hard], saves.GetLevelDifficultyRecords(VanillaStageID.halloween2));
        (string Unlock, bool Expected)[] unlocks =
        [
            ("entered_dream", true), ("blueprint_slot.2", true), ("blueprint_slot.3", false), ("starshard_slot.1", false),
            ("contraption.force_pad", true), ("contraption.infectenser", false), ("achievement.songlure_drown", true), ("achievement.ghost_buster", false),
        ];
        foreach (var (unlock, expected) in unlocks)
            Assert.Equal(expected, saves.IsUnlocked(VanillaUnlockID.Get(unlock)));
        var endless = VanillaStageID.Get("dream_endless");
        Assert.Equal((3, 9), (saves.GetCurrentEndlessFlag(endless), saves.GetStat(LogicStats.CATEGORY_MAX_ENDLESS_FLAGS, endless)));
    }

    [Fact]
    public void A_list_that_makes_no_sense_brings_nobody()
    {
        WriteUsers((9, "Eve"));
        Assert.Null(OldSaveDataImporter.ImportFrom(old.Path));
    }

    [Theory]
    [InlineData("Local")]
    [InlineData("LocalLow")]
    public void They_lie_where_programs_keep_their_things(string place)
    {
        var saves = Path.Combine(old.Path, place, "Bravik Studio", "Fernwick", "saves");
        Directory.CreateDirectory(saves);
        Assert.Equal(saves, Path.GetFullPath(OldSaveDataImporter.GetOldSaveFolder(Path.Combine(old.Path, "Local", "Lumo"))));
    }

    private void WriteUsers(params (byte Slot, string Name)[] users)
    {
        File.WriteAllBytes(Path.Combine(old.Path, "users.dat"),
            [0, .. users.SelectMany(user => (byte[])[user.Slot, (byte)user.Name.Length, .. Encoding.UTF8.GetBytes(user.Name)])]);
        foreach (var (slot, _) in users)
            Directory.CreateDirectory(Path.Combine(old.Path, $"user{slot}", "global", "lumo"));
    }


    private void Write(int slot, string file, OrderedDictionary<string, NBTData> data) =>
        File.WriteAllBytes(Path.Combine(old.Path, $"user{slot}", "global", "lumo", file), new NBTData(data).ToBytes(Encoding.UTF8));
}
