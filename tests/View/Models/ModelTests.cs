/*
 * Checks the life of a model: how its parts hear of changes, how it turns about its middle, how
 * child models come and go, and how all of it is saved and coloured. Most tests build the figure,
 * whose hand anchor can carry a hat or a feather. A Witness on a model notes what it hears, and
 * Take hands over the notes since the last call. Fixed updates count the ticks of a delayed
 * destruction, while animators and particles have updates of their own.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Tests.Models;

// All models share one factory.
[Collection(nameof(Studio))]
public class ModelTests
{
    private static readonly NamespaceID hat = new("test", "hat"), feather = new("test", "feather"), key = new("test", "key");

    private readonly Studio studio = new(
        ("figure", """
            <figure>
              <EntityModel />
              <Animator controller="swing" />
              <Witness />
              <arm><SpriteRenderer /><hand><ModelAnchor key="hand" /></hand></arm>
              <eyes><SpriteRenderer /><RendererElement excludedInGroup="true" /></eyes>
              <sparks><ParticleSystem rateOverTime="20" lifetime="3" /><ParticleRenderer /></sparks>
            </figure>
            """),
        ("hat", "<hat><EntityModel destroyDelay=\"10\" /><Witness /><brim><SpriteRenderer /></brim><top><ModelAnchor key=\"top\" /></top></hat>"),
        ("feather", "<feather><EntityModel /><SpriteRenderer /></feather>"));

    [Fact]
    public void Parts_hear_of_properties_always_and_of_time_while_they_are_enabled()
    {
        var model = studio.Build<EntityModel>("figure");
        var witness = model.Object.Get<Witness>()!;
        Assert.Equal("model init", witness.Take());

        model.SetProperty("Size", 3);
        model.SetProperty("Size", 3);
        model.TriggerModel("Break");
        model.UpdateFixed();
        model.UpdateFrame(0.1f);
        // Setting the same value twice is told twice; a part can't rely on hearing of real changes
        // alone.
        Assert.Equal("Size=3 Size=3 Break! tick frame", witness.Take());

        witness.Enabled = false;
        model.SetProperty("Size", 4);
        model.UpdateFixed();
        // A disabled part still learns of the property but gets no tick.
        Assert.Equal("Size=4", witness.Take());

        witness.Enabled = true;
        model.Object.Active = false;
        model.UpdateFixed();
        model.UpdateFrame(0.1f);
        // An inactive object is a different case from a disabled part: the tick still arrives and
        // the frame doesn't.
        Assert.Equal("tick", witness.Take());
    }

    /// <summary>
    /// Plain has its sprites at 0.64 and 0, so its middle is at 0.32. The sitter's anchor lies 0.5
    /// along a body turned by 90 degrees, which puts it at height 0.5. The guest's hat at height 1
    /// doesn't move that middle.
    /// </summary>
    [Theory]
    [InlineData("plain", 0.32f)]
    [InlineData("sitter", 0.5f)]
    [InlineData("guest", 0.5f)]
    public void Whole_figures_turn_about_their_middle(string name, float height)
    {
        var bodies = new Studio(
            ("plain", "<plain><EntityModel /><body at='0 0.64'><SpriteRenderer sprite='a' /></body><feet><SpriteRenderer sprite='b' /></feet></plain>"),
            // Its template says where the middle is, deep inside and in a part that leans.
            ("sitter",
                "<sitter><EntityModel /><body turn='90'><SpriteRenderer /><middle at='0.5 0'><ModelAnchor key='center' /></middle></body><feet /></sitter>"),
            ("guest", "<guest extends='sitter'><hat at='0 1'><SpriteRenderer /></hat></guest>"));
        var model = bodies.Build<EntityModel>(name);
        // Parts that a template lacks come back as null and are left out by OfType.
        foreach (var part in new[] { "body", "feet", "hat" }.Select(model.Object.Find).OfType<SceneObject>().ToArray())
        {
            // The turn of the round before has to be undone, or the place would be read upside
            // down.
            model.GetCenterPlacement()!.LocalAngles = Vector3.Zero;
            var (x, y) = (part.Position.X, part.Position.Y);
            model.GetCenterPlacement()!.LocalAngles = new(0, 0, 180);
            // Half a turn about the point (0, height) mirrors both axes. For plain, the body goes
            // from 0.64 to 0 and the feet from 0 to 0.64.
            Assert.Equal((-x, 2 * height - y), (part.Position.X, part.Position.Y),
                (a, b) => MathF.Abs(a.Item1 - b.Item1) + MathF.Abs(a.Item2 - b.Item2) < 0.001f);
        }
    }

    [Fact]
    public void A_child_that_takes_its_time_to_go_makes_room_at_once()
    {
        var model = studio.Build<EntityModel>("figure");
        // The figure has no anchor of this name, so no child is made.
        Assert.Null(model.CreateChildModel("head", key, hat));
        var first = model.CreateChildModel("hand", key, hat)!;
        var second = model.CreateChildModel("hand", key, hat)!;

        // Under one key, the newer child replaces the older one in the lookup while the older is
        // still on its way out.
        Assert.Equal((second, true), (model.GetChildModel(key), first.IsDestroying()));
        // The hat's destroyDelay is 10 ticks: after nine it is still there, and the tenth destroys
        // it.
        for (var i = 0; i < 9; i++)
            model.UpdateFixed();
        Assert.False(first.IsDestroyed);
        model.UpdateFixed();
        Assert.Equal((true, false), (first.IsDestroyed, second.IsDestroyed));
    }

    [Fact]
    public void Insertions_come_and_go_with_the_buffs_that_bring_them()
    {
        var model = studio.Build<EntityModel>("figure");
        ModelInsertion a = new("hand", hat, hat), b = new("hand", feather, feather), nowhere = new("tail", key, feather);
        // An insertion given twice and one for an anchor that the figure lacks have to be accepted
        // without an exception.
        model.UpdateModelInsertions([a, a, nowhere]);
        var worn = model.GetChildModel(hat);

        model.UpdateModelInsertions([a, b]);
        // An insertion that stays in the list keeps its very model, so whatever that model was
        // doing isn't started anew.
        Assert.Same(worn, model.GetChildModel(hat));
        Assert.NotNull(model.GetChildModel(feather));

        model.UpdateModelInsertions([]);
        Assert.Null(model.GetChildModel(hat));
        Assert.Null(model.GetChildModel(feather));
    }

    [Fact]
    public void A_model_goes_on_from_a_file_as_it_was()
    {
        var model = studio.Build<EntityModel>("figure");
        model.SetProperty("Text", "zzz");
        model.TriggerAnimator("Turn");
        model.UpdateAnimators(0.2f);
        model.SetShaderColor("_Color", Color.Red);
        model.SetShaderInt("_Grayscale", 1);
        model.ApplyShaderProperties();
        model.GetRNG().Next();
        model.UpdateModelInsertions([new ModelInsertion("hand", hat, hat)]);
        model.GetChildModel(hat)!.CreateChildModel("top", feather, feather)!.Object.LocalPosition = new(1, 2, 0);
        // The hat needs 10 ticks to go and gets one before the save, so a child that is just
        // leaving, with a moved feather on it, is part of what has to be restored.
        model.RemoveChildModel(hat);
        studio.Lawn.Tree!.Update(0.5f);
        model.UpdateFixed();

        var saved = SerializeHelper.ToBson(model.ToSerializable());
        var restored = studio.Build<EntityModel>("figure", 5);
        // The insertion is made before loading, so the saved data meets a model that already wears
        // a hat.
        restored.UpdateModelInsertions([new ModelInsertion("hand", hat, hat)]);
        restored.LoadFromSerializable(SerializeHelper.FromBson<SerializableModelData>(saved));

        Assert.Equal(saved, SerializeHelper.ToBson(restored.ToSerializable()));
        // Both go on alike, in the middle of everything.
        foreach (var each in new[] { model, restored })
        {
            // Four more ticks make five of the hat's ten, so it is still leaving in both models
            // when they are compared again.
            for (var i = 0; i < 4; i++)
                each.UpdateFixed();
            each.UpdateAnimators(0.1f);
        }
        Assert.Equal(model.Object.Find("arm")!.LocalAngles, restored.Object.Find("arm")!.LocalAngles);
        Assert.Equal(SerializeHelper.ToBson(model.ToSerializable()), SerializeHelper.ToBson(restored.ToSerializable()));
        // Two arms that had not moved would be equal too, so the animation must have turned them.
        Assert.NotEqual(0, restored.Object.Find("arm")!.LocalAngles.Z);
    }

    [Fact]
    public void Colours_reach_all_renderers_but_those_that_keep_their_own()
    {
        var model = studio.Build<EntityModel>("figure");
        model.CreateChildModel("hand", key, feather);
        model.SetShaderColor("_Color", Color.Red);
        // Setting a colour just stores it; the renderers get it when it is applied.
        Assert.Equal(Color.Clear, ColorOf("arm"));
        model.ApplyShaderProperties();
        // The eyes are excluded from the group and the feather is a model of its own, so neither
        // takes the colour. The recursive calls below reach the feather, but still not the eyes.
        Assert.Equal((Color.Red, Color.Clear, Color.Clear), (ColorOf("arm"), ColorOf("eyes"), ColorOf("feather")));

        model.SetShaderColorRecursive("_Color", Color.Green);
        model.ApplyShaderPropertiesRecursive();
        Assert.Equal((Color.Green, Color.Clear, Color.Green), (ColorOf("arm"), ColorOf("eyes"), ColorOf("feather")));

        Color ColorOf(string part)
        {
            var values = new ShaderValues();
            model.Object.Find(part)!.Get<Renderer>()!.GetPropertyBlock(values);
            return values.GetColor("_Color");
        }
    }
}
