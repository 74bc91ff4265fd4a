namespace Lumo.Logic.Tests.Modding;

public class ModTests
{
    private readonly SmallMod mod = new();

    private class Rules(string answer) : IGlobalCallbacks
    {
        public void Apply(Mod mod) => mod.AddTrigger(LogicCallbacks.IS_SPECIAL_USER_NAME, (param, result) =>
        {
            if (param.text == answer)
                result.SetValue(true);
        });
    }

    [Fact]
    public void Finds_the_first_definition_of_the_wanted_kind()
    {
        var id = new NamespaceID("test", "twin");
        var plain = new OptionSeed("test", "twin", 5);
        var blueprint = new SeedDefinition("test", "twin");
        mod.AddDefinition(blueprint);
        mod.AddDefinition(plain);
        mod.AddDefinition(new ShapeDefinition("test", "twin"));

        Assert.Same(blueprint, mod.GetDefinition<SeedDefinition>(EngineDefinitionTypes.SEED, id));
        Assert.Same(plain, mod.GetDefinition<OptionSeed>(EngineDefinitionTypes.SEED, id));
        Assert.NotNull(mod.GetShapeDefinition(id));
        Assert.Null(mod.GetDefinition<ShapeDefinition>(EngineDefinitionTypes.SEED, id));
        Assert.Empty(mod.GetDefinitions<Definition>("nothing"));
    }

    [Fact]
    public void Brings_its_rules_and_those_of_its_definitions()
    {
        var shape = new ShapeDefinition("test", "shape");
        shape.AddTrigger(LogicCallbacks.GET_INNATE_BLUEPRINTS, static (param, _) => param.list.Add(SmallMod.BLOCK));
        mod.AddDefinition(shape);
        mod.ApplyGlobalCallbacks(new Rules("Lu"));

        var game = new TestGame([mod], []);
        Assert.Equal([SmallMod.BLOCK], game.GetInnateBlueprints());
        Assert.True(game.IsSpecialUserName("Lu"));
        Assert.False(game.IsSpecialUserName("Mo"));
    }

    [Fact]
    public void Has_the_classes_of_the_framework()
    {
        var battle = new Battle();
        battle.Spawn(SmallMod.WALKER, 3, 2).DamageBlink();
        Assert.True(battle.Game.IsSpecialUserName("DEBUG"));
        Assert.NotNull(battle.Game.GetOptionWidgetDefinition(LogicOptionWidgetID.fullscreen));
    }

    [Fact]
    public void Its_definitions_find_each_other_after_every_reload()
    {
        var glove = new Glove();
        var hand = new HeldItemDefinition(mod.Namespace, "hand");
        hand.AddBehaviour(glove.GetID());
        mod.AddDefinition(glove);
        mod.AddDefinition(hand);
        var game = new TestGame([mod], []);
        mod.PostReloadMods(game);
        mod.PostReloadMods(game);
        Assert.Single(game.GetEntityDefinition(SmallMod.BLOCK)!.GetBehaviours<TakeCellBehaviour>());
        Assert.Same(glove, Assert.Single(hand.GetBehaviours()));
    }

    private sealed class Glove() : HeldItemBehaviourDefinition(GameSetup.NAMESPACE, "glove");
}
