using Lumo.Engine.Buffs;
using Lumo.Entities;
using Lumo.Levels.Parts;
using Lumo.Models;
using Lumo.Platform.Graphics;
using Lumo.Platform.Particles;
using Lumo.Platform.Rendering;
using Lumo.Vanilla.Entities;
using Lumo.Vanilla.Fragments;
using Lumo.View.Models;
using Lumo.View.Models.Saving;

namespace Lumo.Application.Tests;

[Collection(nameof(RunningGame))]
public class EntityViewTests
{
    private readonly LevelSession session;

    public EntityViewTests(RunningGame game)
    {
        session = game.Session;
        session.EnterBattle(VanillaStageID.prologue);
    }

    [Fact]
    public void A_view_begins_where_its_entity_is_and_then_makes_half_of_the_way_in_each_frame()
    {
        var view = Show(VanillaContraptionID.obsidian);
        var start = view.Object.Position;
        Assert.Equal(session.Controller.LawnToTrans(view.Entity.Position).X, start.X, 0.01f);

        view.Entity.Position += Vector3.Right * 160;
        session.Step();
        Assert.Equal(0.8f, view.Object.Position.X - start.X, 0.01f);
        session.Step();
        Assert.Equal(1.2f, view.Object.Position.X - start.X, 0.01f);
    }

    [Fact]
    public void A_machine_gives_way_when_it_is_set_down_but_not_through_the_talk_before_a_battle()
    {
        var view = Show(VanillaContraptionID.dispenser);
        var bent = view.Model!.Object.LocalScale.Y;
        session.Play(0.5f);
        var upright = view.Model.Object.LocalScale;
        Assert.True(bent < 0.9f * upright.Y);

        session.Enter(VanillaStageID.prologue);
        view = Show(VanillaContraptionID.dispenser);
        session.Step();
        Assert.Equal(upright, view.Model!.Object.LocalScale);
    }

    [Fact]
    public void Who_shares_a_cell_lies_below_a_shield_and_on_a_pad_whoever_came_first()
    {
        NamespaceID[] fromBehind = [VanillaContraptionID.gravityPad, VanillaContraptionID.dispenser, VanillaContraptionID.stoneShield];
        foreach (var arrival in new[] { fromBehind, [.. fromBehind.Reverse()] })
        {
            var views = arrival.Select(Show).OrderBy(view => Array.IndexOf(fromBehind, view.Entity.GetDefinitionID())).ToArray();
            session.Play(0.5f);
            foreach (var (behind, before) in views.Zip(views.Skip(1)))
                Assert.True(DrawOrder.Of(before.Model!.Object).CompareTo(DrawOrder.Of(behind.Model!.Object)) > 0);
        }
    }

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(150, 1.5f, 0.5f)]
    [InlineData(300, 2, 0)]
    public void Shadows_grow_and_fade_with_the_height(float height, float size, float alpha)
    {
        var view = Show(VanillaContraptionID.obsidian);
        view.Entity.SetProperty(EngineEntityProps.GRAVITY, 0f);
        var (ownSize, ownAlpha) = (view.Entity.GetShadowScale().X, view.Entity.GetShadowAlpha());
        view.Entity.Position += Vector3.Up * height;
        session.Step(0);
        Assert.Equal(size * ownSize, view.Shadow!.Object.LocalScale.X, 0.001f);
        Assert.Equal(alpha * ownAlpha, view.Shadow.shadowRenderer!.Color.A, 0.001f);
        Assert.Equal(session.Controller.LawnToTrans(view.Entity.Position with { Y = view.Entity.GetGroundY() }).Y, view.Shadow.Object.Position.Y, 0.001f);
    }

    [Theory]
    [InlineData("spider", true)]
    [InlineData("zombie", false)]
    public void Water_closes_over_whoever_sinks(string enemy, bool sinks)
    {
        session.EnterBattle(VanillaStageID.prologue, VanillaAreaID.dream);
        Entity swimmer = null!;
        session.Do(() => swimmer = session.Level.Spawn(VanillaEnemyID.Get(enemy), session.Level.GetEntityGridPosition(4, 2), null)!);
        session.Play(1);
        Assert.Equal(sinks, swimmer.IsDead);
        Assert.All(session.Controller.GetEntityController(swimmer)!.Model!.Object.GetAllInChildren<SpriteRenderer>(true),
            part => Assert.Equal(sinks, part.Floor is not null));
    }

    [Theory]
    [InlineData("spider", true)]
    [InlineData("zombie", false)]
    public void Clouds_close_over_whoever_falls_through_the_deck(string enemy, bool falls)
    {
        session.EnterBattle(VanillaStageID.prologue, VanillaAreaID.ship);
        session.Do(() => session.Level.Spawn(VanillaEnemyID.Get(enemy), session.Level.GetEntityGridPosition(4, 1), null)!.Stun(90));
        session.Play(0.5f);
        Assert.All([VanillaEnemyID.Get(enemy), VanillaEffectID.stunStars], id => Assert.All(
            session.Controller.GetEntityController(session.Level.FindEntities(id)[0])!.Model!.Object.GetAllInChildren<SpriteRenderer>(true),
            part => Assert.Equal(falls, part.Floor is not null)));
    }

    [Fact]
    public void Whoever_flies_over_the_top_lane_is_seen_through_the_cards()
    {
        session.EnterBattle(VanillaStageID.Get(VanillaStageNames.dream11));
        session.Do(() => session.Level.Spawn(VanillaEnemyID.ghast, session.Level.GetEntityGridPosition(3, 0), null));
        session.Play(2);
        Assert.Contains(session.Controller.Object.GetInChildren<SeeThroughPanels>()!.panels, static panel => panel.Opacity < 1);
    }

    [Fact]
    public void The_mole_of_the_dream_stands_above_the_lower_edge_of_the_picture()
    {
        session.EnterBattle(VanillaStageID.prologue, VanillaAreaID.dream);
        var mole = session.Controller.GetEntityController(session.Level.FindEntities(VanillaEffectID.miner)[0])!;
        Assert.True(mole.Object.Position.Y > session.Controller.GetCamera()!.View.Bounds.Y);
    }

    [Fact]
    public void Figures_and_their_eyes_are_seen_when_the_sun_goes_out()
    {
        var view = Show(VanillaContraptionID.dispenser);
        session.Level.AddBuff(VanillaBuffID.Level.taintedSun);
        session.Play(2);
        Assert.Equal(0, session.Level.GetGlobalLight().R);
        Assert.True(ShaderValues.Global.GetColor("_LightGlobal").R > 0.3f);
        Assert.Contains(view.Model!.Object.GetAllInChildren<SpriteRenderer>(), static part => part.Object.Name == "eyes" && part.Light == LightMode.Unlit);
    }

    [Fact]
    public void Giants_and_imps_keep_the_size_they_were_drawn_in_when_the_rules_scale_them()
    {
        var (giant, imp) = (Show(VanillaEnemyID.mutantZombie), Show(VanillaEnemyID.imp));
        var size = giant.Model!.Object.LocalScale.Y;
        Assert.True(size > 2 * imp.Model!.Object.LocalScale.Y);
        giant.Entity.SetDisplayScale(new Vector3(0.5f, 0.5f, 0.5f));
        session.Step();
        Assert.Equal(size / 2, giant.Model.Object.LocalScale.Y, 0.001f);
    }

    [Fact]
    public void Whoever_begins_to_shine_lights_the_scene_as_far_and_in_the_colour_that_the_rules_say()
    {
        var view = Show(VanillaContraptionID.obsidian);
        var light = view.Model!.bone!.lightController!;
        Assert.False(light.Object.Active);

        view.Entity.SetProperty(LogicEntityProps.IS_LIGHT_SOURCE, true);
        view.Entity.SetLightRange(new Vector3(200, 120, 120));
        view.Entity.SetLightColor(Color.Green);
        session.Step();
        Assert.True(light.Object.Active);
        Assert.Equal(2, light.Object.Scale.X, 0.001f);
        Assert.Equal(1.2f, light.Object.Scale.Y, 0.001f);
        Assert.Equal(Color.Green, light.lightRenderer!.Color);
        view.Entity.SetScale(new Vector3(2, 2, 2));
        session.Step();
        Assert.Equal(session.Controller.LawnToTransDistance(view.Entity.GetCenter() - view.Entity.Position).Y,
            light.Object.Position.Y - view.Object.Position.Y, 0.001f);
    }

    [Fact]
    public void A_hit_lights_a_figure_up_without_a_hue_and_the_dead_turn_pale()
    {
        var view = Show(VanillaEnemyID.zombie);
        var tint = view.GetTint();
        view.Entity.TakeDamageNoSource(10, new DamageEffectList());
        Assert.InRange(view.GetColorOffset().R - view.GetColorOffset().B, 0, 0.2f);
        Assert.Equal(tint, view.GetTint());
        view.Entity.TakeDamageNoSource(100000, new DamageEffectList());
        Assert.True(view.Entity.IsDead);
        Assert.True(view.GetTint().R < tint.R);
        Assert.Equal(Color.Clear, view.GetColorOffset());
    }

    [Theory]
    [InlineData(VanillaContraptionNames.dispenser, "spout", true)]
    [InlineData(VanillaContraptionNames.dispenser, "eyes", true)]
    [InlineData(VanillaContraptionNames.giantBowl, "point", false)]
    public void A_machine_that_breaks_leaves_its_own_pieces_for_a_moment(string name, string piece, bool hasPiece)
    {
        var machine = Show(VanillaContraptionID.Get(name)).Entity;
        var splinters = session.Controller.GetEntityController(machine.GetFragment()!.GetEntity(session.Level)!)!.Model!;
        Assert.Empty(Pieces());
        session.Do(() => machine.Die());
        session.Step();
        Assert.NotEmpty(Pieces());
        Assert.Equal(hasPiece, Pieces().Contains(piece));

        string[] Pieces() => [.. splinters.Object.GetAllInChildren<SpriteRenderer>().Select(static piece => piece.Object.Name)];
    }

    [Fact]
    public void A_colour_reaches_the_figure_and_what_it_wears()
    {
        var view = Show(VanillaEnemyID.leatherCappedZombie);
        view.Entity.SetTint(Color.Green);
        view.Entity.SetHelmetTint(Color.Red);
        session.Step();
        Assert.Equal(Color.Green, ColorOf(view.Model!));
        Assert.Equal(Color.Red, ColorOf(view.Model!.GetArmorModel(LogicArmorSlots.main)!));

        view.SetHighlight(true);
        session.Step();
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f, 0.25f), view.GetColorOffset());

        static Color ColorOf(Model model)
        {
            var values = new ShaderValues();
            model.Object.GetInChildren<SpriteRenderer>()!.GetPropertyBlock(values);
            return values.GetColor("_Color");
        }
    }

    [Fact]
    public void Armor_stays_on_when_the_figure_changes_and_goes_when_it_is_lost()
    {
        var view = Show(VanillaEnemyID.leatherCappedZombie);
        var before = view.Model!;
        view.Entity.ChangeModel(VanillaModelID.zombie);
        Assert.NotSame(before, view.Model!);
        Assert.NotNull(view.Model!.GetArmorModel(LogicArmorSlots.main));

        view.Entity.RemoveArmor(LogicArmorSlots.main);
        Assert.Null(view.Model!.GetArmorModel(LogicArmorSlots.main));
    }

    [Theory]
    [InlineData(0.7f, "wall/stone-1")]
    [InlineData(0.6f, "wall/stone-2")]
    [InlineData(0.3f, "wall/stone-3")]
    public void Walls_crumble_with_their_health_and_look_the_same_when_they_are_loaded(float health, string picture)
    {
        var view = Show(VanillaContraptionID.obsidian);
        view.Entity.Health = health * view.Entity.GetMaxHealth();
        session.Play(0.1f);
        Assert.Equal(picture, PictureOf(view));

        var loaded = Show(VanillaContraptionID.obsidian);
        loaded.LoadFromSerializable(view.ToSerializable());
        loaded.UpdateFrame(0);
        Assert.Equal(picture, PictureOf(loaded));

        static string PictureOf(EntityController view) => view.Model!.Object.GetInChildren<SpriteRenderer>()!.Sprite!.Name;
    }

    [Fact]
    public void Who_climbs_out_of_the_ground_is_only_seen_above_it()
    {
        var view = Show(VanillaEnemyID.leatherCappedZombie);
        view.Entity.AddBuff(VanillaBuffID.Enemy.necrotombstoneRising);
        session.Play(0.2f);
        var ground = session.Controller.LawnToTrans(view.Entity.Position with { Y = view.Entity.GetGroundY() }).Y;
        // The cap is cut off, too.
        Assert.All(view.Model!.Object.GetAllInChildren<SpriteRenderer>(true), picture => Assert.Equal(ground, picture.Clip!.Value.Y, 0.05f));
        session.Play(1.2f);
        Assert.All(view.Model!.Object.GetAllInChildren<SpriteRenderer>(true), static picture => Assert.Null(picture.Clip));
    }

    [Fact]
    public void Fire_is_seen_for_as_long_as_somebody_breathes_it()
    {
        var pot = Show(VanillaContraptionID.totenser).Entity;
        var breath = Show(VanillaEffectID.fireBreath);
        breath.Entity.SetParent(pot);
        session.Play(1);
        Assert.True(breath.Model!.Object.GetInChildren<ParticleSystem>()!.IsEmitting);

        breath.Entity.SetParent(null);
        session.Play(0.5f);
        Assert.False(breath.Model.Object.GetInChildren<ParticleSystem>()!.IsEmitting);
    }

    [Fact]
    public void A_view_is_used_again_and_another_one_looks_as_it_did()
    {
        var view = Show(VanillaEnemyID.leatherCappedZombie);
        session.Play(0.4f);
        var saved = SerializeHelper.ToBson(view.ToSerializable().model!);
        var other = Show(VanillaEnemyID.leatherCappedZombie);
        other.LoadFromSerializable(new SerializableEntityController { model = SerializeHelper.FromBson<SerializableModelData>(saved) });
        Assert.Equal(saved, SerializeHelper.ToBson(other.ToSerializable().model!));

        view.Entity.Remove();
        session.Step(0.05f);
        Assert.Same(view, Show(VanillaContraptionID.obsidian));
    }

    [Fact]
    public void Arms_that_close_in_are_as_steep_when_a_level_is_entered_again()
    {
        var (before, after) = (Show(VanillaBossID.nightmareaper).Model!, Show(VanillaBossID.nightmareaper).Model!);
        before.SetProperty("RageState", 1);
        before.SetProperty("RageProgress", 1f);
        before.UpdateFrame(0);
        // Nobody has seen them rise here.
        after.SetProperty("RageState", 2);
        after.UpdateFrame(0);
        Assert.NotEqual(0, before.Object.Find("left")!.LocalAngles.Z);
        Assert.Equal(before.Object.Find("left")!.LocalAngles, after.Object.Find("left")!.LocalAngles);
    }

    [Fact]
    public void Whoever_came_last_is_in_front_of_those_who_are_as_near_though_views_are_used_again()
    {
        EntityController[] views = [.. new[] { Show(VanillaContraptionID.obsidian), Show(VanillaContraptionID.obsidian) }
            .OrderBy(static view => view.Object.SiblingIndex)];
        views[0].Entity.Remove();
        session.Step(0.05f);
        var last = Show(VanillaContraptionID.obsidian);
        Assert.True(DrawOrder.Compare(views[1].Model!.Object, last.Model!.Object) < 0);
    }

    /// <summary>Whatever the rules tell models must fit into the file of a level.</summary>
    [Fact]
    public void All_that_there_is_can_be_seen_and_saved()
    {
        var problems = new List<string>();
        Log.Written += Note;
        foreach (var definition in session.Main.Game.GetDefinitions().OfType<EntityDefinition>().ToArray())
        {
            var entity = session.Level.Spawn(definition.GetID(), session.Level.GetEntityGridPosition(3, 2), null)!;
            session.Play(0.1f);
            // Some do their work at once and are gone.
            if (session.Controller.GetEntityController(entity)?.ToSerializable().model is { } model)
                SerializeHelper.FromBson<SerializableModelData>(SerializeHelper.ToBson(model));
            entity.Remove();
        }
        Log.Written -= Note;
        Assert.Equal([], problems);

        void Note(LogType type, string message, Exception? exception)
        {
            if (type is LogType.Error or LogType.Exception)
                problems.Add($"{message} {exception}");
        }
    }

    private EntityController Show(NamespaceID id)
    {
        var entity = session.Level.Spawn(id, session.Level.GetEntityGridPosition(3, 2), null)!;
        return session.Controller.GetEntityController(entity)!;
    }
}
