/*
 * Checks the components that turn a model's properties and triggers into something visible:
 * sprites, sleeping parts, colours, sizes, explosions, lightning, glass and sky. Build wraps a
 * piece of XML into a small EntityModel, the test sets properties on it, and one of the updates
 * lets the components act. Which update is needed differs: UpdateFrame, UpdateFixed or an update
 * of the scene tree. Saving is tested by sending the data through BSON into a second model built
 * from the same XML.
 */
using Lumo.Models.Components;
using Lumo.Platform.Animation;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Vanilla.GameContent.Effects;

namespace Lumo.View.Tests.Models;

[Collection(nameof(Studio))]
public class ModelComponentTests
{
    /// <summary>
    /// Four pictures share the damage from 0 to 1: 0.249 still shows the first, and 1 shows the
    /// last instead of running past the end. Integers outside the list are held at its ends, so -3
    /// gives a and 99 gives d.
    /// </summary>
    [Theory]
    [InlineData("<DamagePercentSpriteSetter sprites=\"a, b, c, d\" />", "DamagePercent", 0.249f, "a")]
    [InlineData("<DamagePercentSpriteSetter sprites=\"a, b, c, d\" />", "DamagePercent", 1f, "d")]
    [InlineData("<ModelPropertySpriteSetterInt sprites=\"a, b, c, d\" propertyName=\"Variant\" />", "Variant", -3, "a")]
    [InlineData("<ModelPropertySpriteSetterInt sprites=\"a, b, c, d\" propertyName=\"Variant\" />", "Variant", 99, "d")]
    [InlineData("<ModelPropertySpriteSetterBoolean sprites=\"a, b\" propertyName=\"On\" />", "On", true, "b")]
    public void Pictures_follow_properties(string component, string property, object value, string shown)
    {
        var model = Build($"<part><SpriteRenderer />{component}</part>");
        model.SetProperty(property, value);
        model.UpdateFrame(0);
        Assert.Equal(shown, model.Object.Find("part")!.Get<SpriteRenderer>()!.Sprite!.Name);
    }

    /// <summary>
    /// The part begins inactive, so its component has to be reached although its object sleeps. The
    /// cases sit on the borders: GEqual takes 2 itself and Less doesn't. Without a constValue,
    /// damage of 0.5 isn't greater yet, while 0.51 is.
    /// </summary>
    [Theory]
    [InlineData("<ModelPropertyObjectActivatorBoolean propertyName=\"On\" whenFalse=\"true\" />", "On", false, true)]
    [InlineData("<ModelPropertyObjectActivatorInt propertyName=\"Level\" comparer=\"GEqual\" constValue=\"2\" />", "Level", 2, true)]
    [InlineData("<ModelPropertyObjectActivatorInt propertyName=\"Level\" comparer=\"Less\" constValue=\"2\" />", "Level", 2, false)]
    [InlineData("<DamagePercentObjectActivator comparer=\"Greater\" />", "DamagePercent", 0.5f, false)]
    [InlineData("<DamagePercentObjectActivator comparer=\"Greater\" />", "DamagePercent", 0.51f, true)]
    public void Sleeping_parts_wake_themselves(string component, string property, object value, bool awake)
    {
        var model = Build($"<part active=\"false\">{component}</part>");
        model.SetProperty(property, value);
        model.UpdateFrame(0);
        Assert.Equal(awake, model.Object.Find("part")!.Active);
    }

    [Fact]
    public void A_colour_goes_with_the_part_that_sets_it_and_comes_back_in_the_same_frame()
    {
        var model = Build("<part><SpriteRenderer /><ColorOffsetSetter color=\"#ff0000\" /></part>");
        var part = model.Object.Find("part")!;
        var setter = part.Get<ColorOffsetSetter>()!;
        part.Tree!.Update(0);
        Assert.Equal(Color.Red, Offset());
        setter.Enabled = false;
        // Switching the setter off clears the colour at once, with no update in between. Switching
        // it on again takes an update, but one of zero time is enough.
        Assert.Equal(Color.Clear, Offset());
        setter.Enabled = true;
        part.Tree.Update(0);
        Assert.Equal(Color.Red, Offset());

        // Reads what the renderer was really given, through fresh values, so nothing from an
        // earlier call is left in them.
        Color Offset()
        {
            var values = new ShaderValues();
            part.Get<Renderer>()!.GetPropertyBlock(values);
            return values.GetColor("_ColorOffset");
        }
    }

    [Fact]
    public void Pictures_fit_their_room_and_things_lie_where_the_lawn_is()
    {
        var model = Build("<part><SpriteRenderer sprite=\"a\" /><SpriteSizeFitter /></part>");
        model.UpdateFrame(0);
        Assert.Equal(new Vector3(0.5f, 0.5f, 0.5f), model.Object.Find("part")!.LocalScale);
        // 100 lawn units are one scene unit, and depth also lifts a thing on the screen: Y is (0 +
        // 50) / 100 = 0.5 and Z is 0.5. The way back takes the depth off Y again, which gives a
        // height of 0.
        Assert.Equal(new Vector3(1, 0.5f, 0.5f), ModelComponent.Lawn2TransPosition(new(100, 0, 50)));
        Assert.Equal(new Vector3(100, 0, 50), ModelComponent.Trans2LawnPosition(new(1, 0.5f, 0.5f)));
    }

    [Fact]
    public void An_explosion_bursts_once_and_is_as_large_after_a_save()
    {
        const string XML = """
            <fire><ParticleSystem playOnEnable="false" lifetime="100" /><ParticlePlayer />
              <ExplosionSizeSetter star="star" explosionParticles="." /><star />
            </fire>
            """;
        var model = Build(XML);
        model.SetProperty("Size", new Vector3(200, 0, 100));
        Assert.Equal(20, Burn(model));
        // A second round adds nothing to the 20 particles. They live for 100 seconds, so none has
        // died and been replaced unnoticed.
        Assert.Equal(20, Burn(model));

        var restored = Build(XML);
        restored.LoadFromSerializable(SerializeHelper.FromBson<SerializableModelData>(SerializeHelper.ToBson(model.ToSerializable())));
        // Read before the restored model gets any update, so the size must come from loading
        // alone.
        Assert.Equal(new Vector3(1.25f, 1.25f, 1.25f), restored.Object.Find("fire/star")!.LocalScale);
        Assert.Equal(20, Burn(restored));

        // The fixed update lets the components act, and the short tree update then lets the
        // particle system run before its particles are counted.
        static int Burn(Model model)
        {
            model.UpdateFixed();
            model.Object.Tree!.Update(0.01f);
            return model.Object.Find("fire")!.Get<Platform.Particles.ParticleSystem>()!.ParticleCount;
        }
    }

    [Fact]
    public void Lightning_keeps_its_ends_and_its_shape_through_a_save()
    {
        const string XML = """
            <arc><ElectricArcModel lightnings="bolt" sourceObject="bolt" destObject="end" />
              <bolt><LineRenderer /><LightningGenerator /></bolt><end at="1 0" />
            </arc>
            """;
        var model = Build(XML);
        model.SetProperty("PointCount", 10);
        model.SetProperty("Dest", new Vector3(300, 0, 0));
        model.TriggerModel("Update");
        model.UpdateFixed();
        var line = LineOf(model);
        // The points run from 0 to 1 in the line's own space, with both ends exactly in place. The
        // real length is in the scale: a Dest of 300 lawn units makes it 3.
        Assert.Equal((10, Vector3.Zero, new Vector3(1, 0, 0)), (line.PositionCount, line.GetPosition(0), line.GetPosition(9)));
        Assert.Equal(new Vector3(3, 1, 1), line.Object.LocalScale);

        var restored = Build(XML);
        restored.LoadFromSerializable(SerializeHelper.FromBson<SerializableModelData>(SerializeHelper.ToBson(model.ToSerializable())));
        // The restored model gets neither the Update trigger nor a tick, so equal points must come
        // out of the save.
        Assert.Equal(Enumerable.Range(0, 10).Select(line.GetPosition), Enumerable.Range(0, 10).Select(LineOf(restored).GetPosition));

        static LineRenderer LineOf(Model model) => model.Object.Find("bolt")!.Get<LineRenderer>()!;
    }

    [Fact]
    public void What_parts_remember_in_properties_survives_a_save()
    {
        var model = Build("<glass><NightmareGlassModel shards=\"a\" /><a at=\"1 0\" /></glass>");
        model.SetProperty("Eyes", new List<NightmareEyeInfo> { new(new(1, 2, 3), 4, 5, 6) });
        model.TriggerModel("Break");
        model.UpdateFixed();
        var restored = Build("<glass><NightmareGlassModel shards=\"a\" /><a at=\"1 0\" /></glass>");
        restored.LoadFromSerializable(SerializeHelper.FromBson<SerializableModelData>(SerializeHelper.ToBson(model.ToSerializable())));
        restored.UpdateFrame(0);
        // The shard started at X 1 and was moved by 0.2 in the tick after Break. The restored
        // model has had no tick, just a frame of zero time, so the place was remembered.
        Assert.Equal(1.2f, restored.Object.Find("a")!.LocalPosition.X, 0.001f);
        Assert.Equal([new(new(1, 2, 3), 4, 5, 6)], restored.GetProperty<List<NightmareEyeInfo>>("Eyes")!);
    }

    /// <summary>
    /// 30 ticks make a second: 1800 are a full minute, and 45 are one and a half seconds, written
    /// with hundredths.
    /// </summary>
    [Theory]
    [InlineData(1800, "01:00.00")]
    [InlineData(45, "00:01.50")]
    public void The_time_that_is_left(int ticks, string text) => Assert.Equal(text, NightmareaperTimerModel.GetText(ticks));

    [Fact]
    public void Water_and_sky_sway_by_the_times_of_their_clips()
    {
        var model = Build("""
            <pool><SpriteRenderer /><RendererElement /><PoolAnimator poolElement="." animator="." warpTime="2" causticTime="3" warpSpeed="0.5" />
              <Animator controller="flow" /></pool>
            <sky><SpriteRenderer /><RendererElement /><NightmareSkyAnimator sky="." warpTime="4" /></sky>
            """);
        model.Object.Tree!.Update(0);
        // Three different numbers, so that a value that lands under the wrong name or on the wrong
        // part is noticed.
        Assert.Equal([2, 3, 4], [Value("pool", "_WarpTime"), Value("pool", "_CausticTime"), Value("sky", "_WarpTime")]);
        Assert.Equal(0.5f, model.Object.Find("pool")!.Get<Animator>()!.GetFloat("WarpSpeed"));

        float Value(string part, string name)
        {
            var values = new ShaderValues();
            model.Object.Find(part)!.Get<Renderer>()!.GetPropertyBlock(values);
            return values.GetFloat(name);
        }
    }

    /// <summary>
    /// Each call makes a Studio of its own, so a restored model can take nothing over from the
    /// saved one except the data.
    /// </summary>
    private static EntityModel Build(string parts) => new Studio(("thing", $"<thing><EntityModel />{parts}</thing>")).Build<EntityModel>("thing");
}
