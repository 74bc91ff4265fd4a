namespace Lumo.Tests.Saves;

public sealed class UnlockTests : IDisposable
{
    private static readonly NamespaceID prologue = SmallMod.Get("level.prologue");
    private static readonly NamespaceID first = SmallMod.Get("first_steps");
    private readonly PlayerFolder player = new();

    public void Dispose() => player.Dispose();

    [Fact]
    public void Achievements_are_announced_once()
    {
        player.Unlocks.Achievements.Add(SmallMod.Get("free"), null);
        player.Unlocks.Achievements.Add(SmallMod.Get("never"), new XMLConditionList([]));
        player.Unlocks.Achievements.Add(first, XMLConditionList.FromSingle(prologue));
        var saves = player.Start();
        var earned = new List<NamespaceID>();
        saves.OnAchievementsEarned += earned.AddRange;

        saves.Unlock(prologue);
        saves.Unlock(SmallMod.Get("other"));
        saves.Unlock(new NamespaceID("stranger", "other"));
        Assert.Equal([first], earned);
        Assert.Equal([prologue, SmallMod.Get("other")], saves.GetAllUnlocks());

        saves.Relock(prologue);
        Assert.False(saves.IsAchievementEarned(first));
        Assert.Equal([first], earned);
        saves.SaveToFile();
        saves.SetCurrentUserIndex(0);
        Assert.Equal([first], earned);
    }

    [Fact]
    public void Content_opens_with_its_conditions()
    {
        var closed = new SmallEntity(EntityTypes.ENEMY, "closed", new WalkBehaviour());
        closed.SetProperty(LogicEntityProps.UNLOCK, XMLConditionList.FromSingle(prologue));
        var lamp = new Lamp("lamp");
        lamp.SetUnlockConditions(XMLConditionList.FromSingle(prologue));
        player.Game = new TestGame(Battle.Content.Mods, [closed, lamp, new Lamp("bare")]);
        player.Unlocks.Products.Add(SmallMod.Get("map"), XMLConditionList.FromSingle(prologue));
        player.Unlocks.Groups.Add(SmallMod.Get("store"), XMLConditionList.FromSingle(prologue));

        var saves = player.Start();
        Assert.True(saves.IsContraptionUnlocked(SmallMod.BLOCK));
        Assert.Equal([SmallMod.WALKER], saves.GetUnlockedEnemies());
        Assert.Empty(saves.GetUnlockedProducts());
        Assert.False(saves.IsGroupUnlocked(SmallMod.Get("store")));

        saves.Unlock(prologue);
        Assert.True(saves.IsEnemyUnlocked(closed.GetID()));
        Assert.Equal([lamp.GetID()], saves.GetUnlockedArtifacts());
        Assert.Equal([SmallMod.Get("map")], saves.GetUnlockedProducts());
        Assert.True(saves.IsGroupUnlocked(SmallMod.Get("store")));
        Assert.False(saves.IsGroupUnlocked(SmallMod.Get("unknown")));
    }

    [Fact]
    public void The_hardest_difficulty_of_a_stage_counts()
    {
        var hard = new DifficultyDefinition("lumo", "hard");
        hard.SetProperty(LogicDifficultyProps.VALUE, 2);
        player.Game = new TestGame(Battle.Content.Mods, [hard]);
        var saves = player.Start();
        Assert.Null(saves.GetLevelDifficulty(prologue));
        foreach (var difficulty in new[] { SmallMod.Get("gone"), SmallMod.NORMAL, hard.GetID() })
            saves.AddLevelDifficultyRecord(prologue, difficulty);

        Assert.Equal(hard.GetID(), saves.GetLevelDifficulty(prologue));
        Assert.True(saves.RemoveLevelDifficultyRecord(prologue, hard.GetID()));
        Assert.False(saves.RemoveLevelDifficultyRecord(prologue, hard.GetID()));
        Assert.Equal(SmallMod.NORMAL, saves.GetLevelDifficulty(prologue));
    }

    private sealed class Lamp(string name) : ArtifactDefinition(GameSetup.NAMESPACE, name);
}
