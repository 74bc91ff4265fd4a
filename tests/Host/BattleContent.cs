namespace Lumo.Host;

/// <summary>
/// The mods that battles are made of, and where they take place unless a test says otherwise. Tests of other content set it once, in their
/// module initializer:
/// <code>
/// GameSetup.Start(mod.Namespace, content);
/// mod.AddClasses(content);
/// Battle.Content = new BattleContent([mod], area, stage, difficulty);
/// </code>
/// </summary>
public sealed class BattleContent
{
    public BattleContent(IReadOnlyList<Mod> mods, NamespaceID area, NamespaceID stage, NamespaceID difficulty)
    {
        Mods = mods;
        Area = area;
        Stage = stage;
        Difficulty = difficulty;
        // Definitions are shared by all battles, so they find each other once and for all.
        var game = new TestGame(mods, []);
        foreach (var mod in mods)
            mod.Init(game);
        foreach (var mod in mods)
            mod.LateInit(game);
        foreach (var mod in mods)
            mod.PostReloadMods(game);
    }

    public IReadOnlyList<Mod> Mods { get; }

    /// <summary>Makes the real light of battles; without it, tests switch light on and off themselves.</summary>
    public Func<LevelEngine, ILightComponent>? CreateLight { get; init; }
    public NamespaceID Area { get; }
    public NamespaceID Stage { get; }
    public NamespaceID Difficulty { get; }
}
