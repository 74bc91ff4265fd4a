using Lumo.ContentCheck;
using Lumo.Platform.Documents;

namespace Lumo.Battles.Tests;

/// <summary>
/// A number that a rule reads and no document gives is 0, silently: a shooter that sees nobody, a boss that breaks its legs at each jump.
/// So everything there is plays for a while, and whatever it is asked for must be given, be it a 0.
/// </summary>
public sealed class ForgottenValueTests : IDisposable
{
    private const string KIND = "value";

    private readonly HashSet<(ModifiableProperties Owner, IPropertyKey Key)> asked = [];

    public ForgottenValueTests() => ModifiableProperties.Missing += Note;

    public void Dispose() => ModifiableProperties.Missing -= Note;

    [Fact]
    public void Whatever_the_rules_ask_for_is_given()
    {
        foreach (var entity in FullGame.All<EntityDefinition>())
            Live(entity.GetID());
        foreach (var armor in FullGame.All<ArmorDefinition>())
            Wear(armor.GetID());
        foreach (var stage in FullGame.All<StageDefinition>())
            new Battle(stage.GetID(), VanillaAreaID.halloween).Run(60);

        // What was given later on, by whoever made the thing, is there by now.
        var forgotten = asked.Where(static item => IsNothing(item.Key) && !item.Owner.GetPropertyNames().Contains(item.Key))
            .Select(static item => $"{NameOf(item.Key)}/{NameOf(item.Owner.Target)}").Distinct().Order(StringComparer.Ordinal)
            .Select(static name => new MissingContent(KIND, name, Message: "rules read it, and nothing gives it")).ToArray();
        var meant = new MeantList(FullGame.FindFile("tools/ContentCheck/meant.txt"), [KIND]);
        var mistakes = forgotten.Where(value => !meant.Holds(value)).Select(Locate).ToArray();
        Assert.True(mistakes.Length == 0, string.Join(Environment.NewLine, mistakes.Select(static mistake => mistake.ToString())));
    }

    private static void Live(NamespaceID id)
    {
        var battle = SweepTests.NewBattle();
        var entity = battle.Spawn(id, 4, 2);
        battle.Run(120);
        battle.Game.Enter();
        if (entity.CanTrigger())
            entity.Trigger();
        if (entity.CanEvoke())
            entity.Evoke();
        if (entity.Type == EntityTypes.CART)
            entity.TriggerCart();
        battle.Run(120);
        SweepTests.Hurt(battle, entity.ID);
        battle.Run(60);
    }

    private static void Wear(NamespaceID id)
    {
        var battle = SweepTests.NewBattle();
        var enemy = battle.Spawn(VanillaEnemyID.zombie, 7, 1);
        enemy.EquipArmorTo(LogicArmorSlots.main, id);
        battle.Run(30);
        SweepTests.Hurt(battle, enemy.ID);
    }

    private void Note(ModifiableProperties owner, IPropertyKey key) => asked.Add((owner, key));

    /// <summary>Nothing, and no answer either: "no" and "nobody" are mostly meant. What a behaviour keeps for itself begins with nothing.</summary>
    private static bool IsNothing(IPropertyKey key) =>
        key.Type.IsValueType && key.Type != typeof(bool) && key.DefaultValue!.Equals(Activator.CreateInstance(key.Type))
        && !key.ToString()!.Contains("_behaviour/", StringComparison.Ordinal);

    private static string NameOf(IPropertyKey key) => PropertyMapper.ConvertToFullName(key)!.Split('/')[^1];

    private static string NameOf(IModifiablePropertyTarget owner) => owner switch
    {
        Entity entity => entity.GetDefinitionID().Path,
        Armor armor => armor.Definition.Name,
        LevelEngine level => level.StageID.Path,
        LawnGrid grid => grid.Definition.Name,
        SeedPack blueprint => blueprint.Definition.Name,
        _ => owner.GetType().Name,
    };

    /// <summary>Where the one is described that lacks the value.</summary>
    private static Mistake Locate(MissingContent value)
    {
        var id = $"id=\"{value.Name.Split('/')[1]}\"";
        foreach (var folder in new[] { "entities", "armors", "stages", "grids" })
        {
            foreach (var file in Directory.EnumerateFiles(FullGame.FindFile($"content/lumo/metas/{folder}"), "*.xml"))
            {
                var line = Array.FindIndex(File.ReadAllLines(file), text => text.Contains(id, StringComparison.Ordinal));
                if (line >= 0)
                    return (value with { File = file, Line = line + 1 }).ToMistake();
            }
        }
        return value.ToMistake();
    }
}
