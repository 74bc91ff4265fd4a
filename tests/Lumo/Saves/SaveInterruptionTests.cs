namespace Lumo.Tests.Saves;

public sealed class SaveInterruptionTests : IDisposable
{
    private PlayerFolder player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void Nothing_is_lost_wherever_the_game_ends()
    {
        var step = 0;
        for (var isOver = false; !isOver; player.Dispose(), player = new())
        {
            player.AddUsers("Ann", "Bob");
            var disk = new EndingDisk(++step);
            var evening = new Evening(player, disk);
            evening.Play();
            isOver = !disk.HasEnded;
            evening.CheckNextDay(step);
        }
        Assert.InRange(step, 100, 1000);
    }

    [Fact]
    public Task A_killed_game_loses_nothing() => Parallel.ForEachAsync(Enumerable.Range(0, 50), TestContext.Current.CancellationToken, async (kill, _) =>
    {
        using var folder = new TemporaryFolder();
        var saved = await BusyGame.RunAndKill(folder.Path, TimeSpan.FromMilliseconds(kill));
        Assert.All(new BusyGame(folder.Path).Numbers, number => Assert.InRange(number, saved, saved + 1));
    });

    /// <summary>Two players and a guest use one computer, until it goes off.</summary>
    private sealed class Evening(PlayerFolder player, EndingDisk disk)
    {
        // What each may have the next day: what was saved last, or what was being saved.
        private readonly Dictionary<string, int[]> money = new() { ["Ann"] = [1], ["Bob"] = [2] };
        private string? beingDeleted;

        public void Play()
        {
            var saves = player.Start(disk);
            foreach (var (index, name) in new[] { "Ann", "Bob" }.Index())
            {
                for (var round = 1; round <= 10; round += 3)
                {
                    if (!Do(() => saves.SetCurrentUserIndex(index)) || !Save(saves, name, 100 * round))
                        return;
                }
            }
            if (!Do(() => saves.SetCurrentUserIndex(saves.CreateNewUser("Cid"))) || !Do(saves.SaveUserList) || !Save(saves, "Cid", 500))
                return;
            beingDeleted = "Cid";
            if (!Do(() => saves.SetCurrentUserIndex(0)) || !Do(() => saves.DeleteUser(2)) || !Do(saves.SaveUserList))
                return;
            money.Remove("Cid");
        }

        public void CheckNextDay(int step)
        {
            var saves = player.Start();
            Assert.True(saves.GetSaveDataStatus().State == SaveDataState.Success, $"After step {step} a profile cannot be read.");
            foreach (var (name, expected) in money)
            {
                var index = Array.FindIndex(saves.GetAllUsers(), user => user?.Username == name);
                if (index < 0 && name == beingDeleted)
                    continue;
                Assert.True(index >= 0, $"After step {step} {name} is gone.");
                saves.SetCurrentUserIndex(index);
                Assert.True(expected.Contains(saves.GetMoney()) || name == beingDeleted,
                    $"After step {step} {name} has {saves.GetMoney()} instead of {string.Join(" or ", expected)}.");
            }
        }

        private bool Save(SaveManager saves, string name, int value)
        {
            money[name] = [.. money.GetValueOrDefault(name, [0]), value];
            saves.SetMoney(value);
            saves.SaveToFile();
            if (!disk.HasEnded)
                money[name] = [value];
            return !disk.HasEnded;
        }

        private bool Do(Action action)
        {
            try
            {
                action();
            }
            catch (IOException) when (disk.HasEnded)
            {
            }
            return !disk.HasEnded;
        }
    }
}
