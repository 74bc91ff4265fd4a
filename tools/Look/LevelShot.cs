/*
 * Plays a level as a list of deeds tells it to and returns a picture of the whole screen, or a
 * film. Draw takes the level from the first argument and applies "unlock" and "in" before it
 * enters. Then it goes through the deeds in order, takes photos and films itself and leaves the
 * others to Do. Spawn, DoToFigures and DoToMachines pass their work to session.Do, the latter two
 * with a choice of the entities it reaches.
 */
using System.Globalization;
using Lumo.Engine.Buffs;
using Lumo.Engine.Entities;
using Lumo.Engine.Levels;
using Lumo.Foundation;
using Lumo.Foundation.Geometry;
using Lumo.Foundation.Randomness;
using Lumo.Logic.Entities;
using Lumo.Managers;
using Lumo.Platform.Graphics;
using Lumo.Playthrough;
using Lumo.Vanilla.Contraptions;
using Lumo.Vanilla.Entities;
using Lumo.Vanilla.Modding;
using SkiaSharp;

namespace Lumo.Look;

/// <summary>A level as it is played, with its whole screen: after some seconds, and after what a hand did there.</summary>
internal static class LevelShot
{
    /// <summary>
    /// Goes to the whole-number parameters of a status method, except for the faction.
    /// </summary>
    private const int StatusTime = 300;

    public static Picture Draw(string[] arguments)
    {
        using var stage = new Stage(1280, 720);
        var session = LevelSession.Start(stage.Loop, Content.Art, stage.Art, Content.Folder, new GameProgram { Loop = stage.Loop, Renderer = stage.Renderer, Content = stage.Library });
        // What the player has seen before changes some places.
        foreach (var deed in arguments.Where(static deed => deed.StartsWith("unlock ", StringComparison.Ordinal)))
            session.Main.SaveManager.Unlock(NamespaceID.Parse(deed["unlock ".Length..], "lumo"));
        // Counts wherever it stands among the deeds, since it is needed before the level is
        // entered. Of several the last one holds, and without any the area is null.
        var area = arguments.LastOrDefault(static deed => deed.StartsWith("in ", StringComparison.Ordinal))?["in ".Length..];
        session.Enter(NamespaceID.Parse(arguments[0], "lumo"), area is null ? null : NamespaceID.Parse(area, "lumo"));
        var film = new List<Picture>();
        // Several films share one list of pictures, and the part named by the last of them is cut
        // out of all.
        var part = SKRect.Empty;
        // The first argument is the level and no deed.
        for (var i = 1; i < arguments.Length; i++)
        {
            // Some moments on the way there.
            if (arguments[i].StartsWith("photo ", StringComparison.Ordinal))
                stage.Photograph().SavePng(arguments[i]["photo ".Length..]);
            else if (arguments[i].StartsWith("film ", StringComparison.Ordinal))
                part = Film(stage, session, arguments[i], film);
            else
                Do(session, arguments[i]);
        }
        return film.Count > 0 ? SceneShot.Join(film, part) : stage.Photograph();
    }

    /// <summary>So many pictures, one every so many seconds, of a part of the screen.</summary>
    private static SKRect Film(Stage stage, LevelSession session, string deed, List<Picture> film)
    {
        if (Numbers(deed) is not [var count, var seconds, var left, var top, var width, var height])
            throw new IOException("\"film\" takes six numbers: COUNT SECONDS LEFT TOP WIDTH HEIGHT");
        // The picture comes before the wait, so the first shows the moment of the deed itself. The
        // wait also follows the last picture: four pictures with half a second each move the level
        // on by two seconds.
        for (var shot = 0; shot < count; shot++)
        {
            film.Add(stage.Photograph());
            session.Play(seconds);
        }
        return SKRect.Create(left, top, width, height);
    }

    /// <summary>
    /// A word that is no number becomes 0 instead of being left out, so that numbers[i] belongs to
    /// words[i + 1]. "spawn zombie 6 2" gives 0, 6, 2, with the column at index 1.
    /// </summary>
    private static float[] Numbers(string deed) =>
        [.. deed.Split(' ').Skip(1).Select(static word => float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : 0)];

    // "wait 5", "card 0", "cell 2 1", "click 640 360", "spawn zombie 6 2"
    public static void Do(LevelSession session, string deed)
    {
        // Exactly one blank must stand between two words; a second one makes an empty word and
        // moves all that follows by one place.
        var words = deed.Split(' ');
        var numbers = Numbers(deed);
        switch (words[0])
        {
            // Draw has dealt with these before the level was entered, but they still come by here
            // in their turn.
            case "unlock" or "in":
                break;
            case "wait":
                session.Play(numbers[0]);
                break;
            case "start":
                session.PlayUntil(session.Controller.IsGameStarted);
                break;
            case "card":
                session.ClickCard((int)numbers[0]);
                break;
            case "cell":
                session.ClickCell((int)numbers[0], (int)numbers[1]);
                break;
            case "click":
                // The deed counts from the upper left and the session from the bottom: "click 640
                // 100" goes to (640, 620). The 720 is the height of the stage that Draw makes.
                session.Click(new Vector2(numbers[0], 720 - numbers[1]));
                break;
            case "scenery":
                session.Controller.Scenery.GetAreaModelInterface().TriggerAnimation(words[1]);
                session.Controller.Scenery.GetAreaModelInterface().SetModelProperty(words[1], true);
                break;
            case "spawn":
                // Height and variant may be left out and are 0 then.
                Spawn(session, NamespaceID.Parse(words[1], "lumo"), numbers[1], numbers[2], numbers.ElementAtOrDefault(3), (int)numbers.ElementAtOrDefault(4));
                break;
            case "clear":
                // Goes through a copy, since removing entities changes what is gone through.
                // Unlike the deeds for figures, this reaches entities of every type.
                session.Do(() => session.Level.GetEntities().ToList().ForEach(static entity => entity.Remove()));
                break;
            case "hit":
                // The effects begin after the damage, at the third word.
                var effects = new DamageEffectList([.. words.Skip(2).Select(static effect => NamespaceID.Parse(effect, "lumo"))]);
                DoToFigures(session, entity => entity.TakeDamageNoSource(numbers[0], effects));
                break;
            case "buff":
                DoToFigures(session, entity => entity.AddBuff(NamespaceID.Parse(words[1], "lumo")));
                break;
            case "befall":
                session.Do(() => session.Level.AddBuff(NamespaceID.Parse(words[1], "lumo")));
                break;
            case "enchant":
                // Empty slots come as null and are passed over.
                foreach (var pack in session.Level.GetAllSeedPacks())
                    pack?.AddBuff(NamespaceID.Parse(words[1], "lumo"));
                break;
            case "status":
                // Finds a public method by its exact name. The name must belong to one method
                // only, as GetMethod throws when overloads share it.
                var method = typeof(VanillaEntityExt).GetMethod(words[1]) ?? throw new IOException($"Nothing is called {words[1]}.");
                // Fills the parameters by type: the figure for an Entity, 300 for an int, 1 for a
                // float, null for the rest. The faction is asked for by name before the test for
                // int, or it would get 300; faction 0 is given 1, and 1 is given 0.
                DoToFigures(session, entity => method.Invoke(null, [.. method.GetParameters().Select<System.Reflection.ParameterInfo, object?>(parameter =>
                    parameter.ParameterType == typeof(Entity) ? entity : parameter.Name == "faction" ? 1 - entity.GetFaction()
                    : parameter.ParameterType == typeof(int) ? StatusTime : parameter.ParameterType == typeof(float) ? 1f : null)]));
                break;
            case "evoke":
                DoToMachines(session, static machine => machine.Evoke());
                break;
            case "trigger":
                DoToMachines(session, static machine => machine.Trigger());
                break;
            case "event":
                var chance = session.Level.Content.GetDefinition<VelmoraEventDefinition>(VelmoraEventDefinition.DEFINITION_TYPE, NamespaceID.Parse(words[1], "lumo"))
                    ?? throw new IOException($"Nothing like {words[1]} ever happens.");
                // Needs at least one contraption in the level, as the first one is taken. The seed
                // is fixed, so that the random numbers are the same in each run.
                session.Do(() => chance.Run(session.Level.GetEntities(EntityTypes.PLANT)[0], new RandomGenerator(1)));
                break;
            case "reload":
                // Remembered before the session leaves the level, because it is needed to enter
                // again. Saving has to come before leaving, too.
                var stage = session.Level.StageID;
                session.Do(session.Main.LevelManager.SaveLevel);
                session.Leave();
                session.Enter(stage);
                break;
            case "leave":
                session.Main.InputManager.Devices.ChangeFocus(false);
                // One second passes without the focus, so that the next picture shows what came of
                // it.
                session.Play(1);
                break;
            default:
                // "photo" and "film" are named here for whoever types the deeds, but only Draw
                // knows them; given to Do, they end here as well.
                throw new IOException($"Nobody can \"{deed}\". One can: unlock NAME, in AREA, start, wait SECONDS, card SLOT, cell COLUMN LANE, click X Y, spawn NAME COLUMN LANE [HEIGHT [VARIANT]], clear, scenery NAME, photo FILE, "
                    + "film COUNT SECONDS LEFT TOP WIDTH HEIGHT, hit DAMAGE [EFFECT ...], buff NAME, befall the level with a buff's NAME, enchant cards with a buff's NAME, status InflictSlow, evoke, trigger, event NAME of a random contraption, reload the saved level, leave the window");
        }
    }

    // Whatever there is, machines, enemies and effects alike.
    private static void Spawn(LevelSession session, NamespaceID name, float column, float lane, float height, int variant) => session.Do(() =>
    {
        var level = session.Level;
        // Column and lane may be fractions, for a place between two cells. The height is added to
        // that of the ground there, so 0 stands on the ground.
        var (x, z) = (level.GetEntityColumnXFloat(column), level.GetEntityLaneZFloat(lane));
        var looks = new SpawnParams();
        looks.SetProperty(LogicEntityProps.VARIANT, variant);
        if (level.Spawn(name, new Vector3(x, level.GetGroundY(x, z) + height, z), null, looks) is null)
            throw new IOException($"There is no {name}.");
    });

    private static void DoToFigures(LevelSession session, Action<Entity> deed) => session.Do(() =>
    {
        // The array keeps the round steady when a deed kills an entity or brings in new ones.
        // Those that come during the round are not reached.
        foreach (var entity in session.Level.GetEntities().ToArray())
        {
            if (entity.Type is EntityTypes.PLANT or EntityTypes.ENEMY or EntityTypes.OBSTACLE or EntityTypes.BOSS)
                deed(entity);
        }
    });

    private static void DoToMachines(LevelSession session, Action<Entity> deed) => DoToFigures(session, entity =>
    {
        // The round through the figures is shared; this only narrows it to contraptions.
        if (entity.Type == EntityTypes.PLANT)
            deed(entity);
    });
}
