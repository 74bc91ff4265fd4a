/*
 * Holds the commands that Player understands, in four tables from a word to a Skill: a hint about
 * its arguments and the action that runs. The actions take their arguments from the deed and work
 * on the session, the stage or the input. Those for raw input go through Do, which adds a step
 * after each, while those that change the game mostly go through session.Do. What can't be found,
 * such as a page, a text, a boss or a status, is reported by an IOException with a message. The
 * tables are properties and are built anew at each read.
 */
using System.Reflection;
using Lumo.Engine.Buffs;
using Lumo.Engine.Entities;
using Lumo.Engine.Levels;
using Lumo.Foundation;
using Lumo.Foundation.Randomness;
using Lumo.Logic.Entities;
using Lumo.Logic.Levels;
using Lumo.Logic.Options;
using Lumo.Logic.Services;
using Lumo.Platform.Input;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.Vanilla.Contraptions;
using Lumo.Vanilla.Entities;
using Lumo.Vanilla.GameContent.Bosses;
using Lumo.Vanilla.GameContent.Pickups;
using Lumo.Vanilla.Modding;
using Lumo.Vanilla.States;
using SkiaSharp;

namespace Lumo.Look;

// All that one can do there.
internal sealed partial class Player
{
    /// <summary>
    /// Given by Inflict for int parameters other than the faction.
    /// </summary>
    private const int STATUS_TIME = 300;

    // In seconds.
    private const float CARDS_GLIDE = 1;

    /// <summary>
    /// What "hit", "buff" and "status" reach. Pickups aren't among them, so these leave them alone.
    /// </summary>
    private static readonly int[] figures = [EntityTypes.PLANT, EntityTypes.ENEMY, EntityTypes.OBSTACLE, EntityTypes.BOSS];

    /// <summary>Where the player is, and how time goes by.</summary>
    private Dictionary<string, Skill> Ways => new()
    {
        ["enter"] = new("STAGE [AREA]", deed =>
        {
            // Open pages are hidden before the stage is entered. Without a second word the area is
            // null.
            session.Do(session.Main.Scene.HidePages);
            session.Enter(deed.ID(0), deed.Has(1) ? deed.ID(1) : null);
        }),
        ["quit"] = new("the level", _ => session.Leave()),
        ["reload"] = new("the saved level", _ =>
        {
            // The stage's ID is noted while the level is still there, as it is needed after
            // leaving. Saving comes before leaving too, so that entering again finds the saved
            // level.
            var played = session.Level.StageID;
            session.Do(session.Main.LevelManager.SaveLevel);
            session.Leave();
            session.Enter(played);
        }),
        ["page"] = new("NAME", deed => session.Do(FindPage(deed.Rest) ?? throw new IOException($"There is no page {deed.Rest}."))),
        ["map"] = new("NAME", deed => session.Do(() => session.Main.Scene.DisplayMap(deed.ID(0)))),
        ["note"] = new("NAME", deed => session.Do(() => session.Main.Scene.DisplayNote(deed.ID(0), "..."))),
        ["talk"] = new("NAME", deed => session.Do(() =>
        {
            // The archive page is displayed first, because the talk is played through the scene's
            // archive, which may be null before.
            session.Main.Scene.DisplayPage(MainScenePageType.Archive);
            session.Main.Scene.archive!.PlayTalk(deed.ID(0));
        })),
        ["wait"] = new("SECONDS", deed => session.Play(deed.Number(0))),
        ["start"] = new("of the battle is waited for, and the cards until they lie there", _ =>
        {
            // HasController is asked first, so the condition can be tested while no level is there
            // yet. The further second lets the cards arrive.
            session.PlayUntil(() => session.HasController && session.Controller.IsGameStarted());
            session.Play(CARDS_GLIDE);
        }),
        ["until"] = new("TEXT is seen", deed => session.PlayUntil(() => Find(deed.Rest) is not null)),
        ["over"] = new("is the level", _ => session.PlayUntil(() => !session.HasController)),
        ["leave"] = new("the window", _ => Focus(false)),
        ["return"] = new("to the window", _ => Focus(true)),
        ["unlock"] = new("NAME", deed => session.Main.SaveManager.Unlock(deed.ID(0))),
        ["everything"] = new("is unlocked and known", _ => KnowEverything()),
        ["finish"] = new("MAP", deed => session.ClearMap(deed.ID(0))),
        ["talks"] = new("on or off", deed => session.Do(() => Global.Options.SetSkipAllTalks(deed.Rest == "off"))),
        ["language"] = new("CODE", deed => session.Do(() => Global.Options.SetLanguage(deed.Rest))),
        ["layout"] = new("phone or desktop",
            deed => session.Do(() => Global.Options.SetScreenLayout(deed.Rest == "phone" ? ScreenLayouts.MOBILE : ScreenLayouts.DESKTOP))),
    };

    /// <summary>What a player does.</summary>
    private Dictionary<string, Skill> Hands => new()
    {
        ["click"] = new("X Y [right]", deed => session.Click(deed.Place, deed.Button(2))),
        ["move"] = new("X Y", deed => Do(() => Input.MoveMouse(deed.Place))),
        ["down"] = new("X Y [right]", deed =>
        {
            // Moving and pressing are two deeds with a step between them, so the pointer is
            // already in place when the button goes down.
            Do(() => Input.MoveMouse(deed.Place));
            Do(() => Input.PressButton(deed.Button(2)));
        }),
        ["up"] = new("[right]", deed => Do(() => Input.ReleaseButton(deed.Button(0)))),
        ["wheel"] = new("TURNS", deed => Do(() => Input.TurnWheel(new(0, deed.Number(0))))),
        ["touch"] = new("X Y [FINGER]", deed => Do(() => Input.PressTouch((int)deed.NumberOr(2, 0), deed.Place))),
        ["drag"] = new("X Y [FINGER]", deed => Do(() => Input.MoveTouch((int)deed.NumberOr(2, 0), deed.Place))),
        ["lift"] = new("[FINGER]", deed => Lift((int)deed.NumberOr(0, 0))),
        ["tap"] = new("TEXT or /PATH [NUMBER]", deed => session.Tap(ReadAndFind(deed.Rest))),
        ["key"] = new("NAME", deed => session.Press(Enum.Parse<KeyCode>(deed.Rest, true))),
        ["type"] = new("TEXT", deed => Do(() => Input.TypeText(deed.Rest))),
        ["press"] = new("TEXT or /PATH [NUMBER]", deed => session.Click(ReadAndFind(deed.Rest))),
        ["hover"] = new("TEXT or /PATH [NUMBER]", deed =>
        {
            // The place is worked out once, before the second passes. If the thing moves
            // meanwhile, the pointer doesn't follow.
            Input.MoveMouse(PlaceOf(MustFind(deed.Rest).Get<Box>()!));
            session.Play(1);
        }),
        ["card"] = new("SLOT", deed => session.ClickCard((int)deed.Number(0))),
        ["cell"] = new("COLUMN LANE", deed => session.ClickCell((int)deed.Number(0), (int)deed.Number(1))),
        ["collect"] = new("SECONDS", deed =>
        {
            // Collect itself plays a second, so time counts in whole turns. A part of a second
            // counts as a full one: 2.5 gives the turns 0, 1 and 2.
            for (var time = 0f; time < deed.Number(0); time++)
                Collect();
        }),
    };

    /// <summary>What happens in a battle.</summary>
    private Dictionary<string, Skill> Powers => new()
    {
        ["spawn"] = new("NAME COLUMN LANE [HEIGHT [VARIANT]]",
            deed => Spawn(deed.ID(0), deed.Number(1), deed.Number(2), deed.NumberOr(3, 0), (int)deed.NumberOr(4, 0))),
        ["clear"] = new("the lawn", _ => session.Do(() => session.Level.GetEntities().ToList().ForEach(static entity => entity.Remove()))),
        ["reward"] = new("of the day falls", _ => session.Do(() => ClearPickup.Produce(session.Level, session.Level.GetEntityGridPosition(4, 2), null))),
        ["hit"] = new("DAMAGE [EFFECT ...]", deed =>
        {
            // The words after the damage are effects, and "lumo" is the namespace for names that
            // bring none.
            var effects = new DamageEffectList([.. deed.Others.Skip(1).Select(static effect => NamespaceID.Parse(effect, "lumo"))]);
            DoTo(figures, entity => entity.TakeDamageNoSource(deed.Number(0), effects));
        }),
        ["buff"] = new("NAME on all figures", deed => DoTo(figures, entity => entity.AddBuff(deed.ID(0)))),
        ["befall"] = new("the level with a buff's NAME", deed => session.Do(() => session.Level.AddBuff(deed.ID(0)))),
        ["enchant"] = new("cards with a buff's NAME", deed => session.Do(() =>
        {
            // A slot may be empty, hence the check for null.
            foreach (var pack in session.Level.GetAllSeedPacks())
                pack?.AddBuff(deed.ID(0));
        })),
        ["status"] = new("such as InflictSlow", deed => Inflict(deed.Word(0))),
        ["evoke"] = new("all machines", _ => DoTo([EntityTypes.PLANT], static machine => machine.Evoke())),
        ["trigger"] = new("all machines", _ => DoTo([EntityTypes.PLANT], static machine => machine.Trigger())),
        ["event"] = new("NAME of a random contraption", deed =>
        {
            // Looked up before anything happens in the level, so an unknown name ends the command
            // with nothing changed.
            var chance = session.Level.Content.GetDefinition<VelmoraEventDefinition>(VelmoraEventDefinition.DEFINITION_TYPE, deed.ID(0))
                ?? throw new IOException($"Nothing like {deed.Rest} ever happens.");
            // It runs on the first machine in the level, so at least one must stand there. The
            // generator starts from the same number each time, so the same situation draws the
            // same numbers.
            session.Do(() => chance.Run(session.Level.GetEntities(EntityTypes.PLANT)[0], new RandomGenerator(1)));
        }),
        ["scenery"] = new("NAME of what it does", deed =>
        {
            // The one word is used both as an animation trigger and as a property of the model
            // that is set to true.
            session.Controller.Scenery.GetAreaModelInterface().TriggerAnimation(deed.Word(0));
            session.Controller.Scenery.GetAreaModelInterface().SetModelProperty(deed.Word(0), true);
        }),
    };

    /// <summary>What is told of it.</summary>
    private Dictionary<string, Skill> Answers => new()
    {
        ["photo"] = new("FILE", deed => stage.Photograph().SavePng(deed.Rest)),
        ["film"] = new("COUNT SECONDS LEFT TOP WIDTH HEIGHT", deed =>
        {
            // "film 3 0.5 0 0 200 100" takes three photographs, each followed by half a second,
            // and notes an area of 200 by 100 at the upper left. Pictures are added to those
            // already in film, but filmed keeps just the latest area.
            filmed = SKRect.Create(deed.Number(2), deed.Number(3), deed.Number(4), deed.Number(5));
            for (var shot = 0; shot < deed.Number(0); shot++)
            {
                film.Add(stage.Photograph());
                session.Play(deed.Number(1));
            }
        }),
        ["under"] = new("X Y", deed => Tell(FindUnder(deed.Place))),
        ["texts"] = new("that are seen", _ => Tell(Labels().Select(Describe))),
        ["cut"] = new("texts", _ => Tell(Labels().Where(IsCut).Select(Describe))),
        ["tiny"] = new("texts",
            _ => Tell(Labels().Where(static label => label.Layout.Size < 14).Select(static label => $"{label.Layout.Size:0.0} {Describe(label)}"))),
        ["entities"] = new("of the level", _ => Tell(session.Level.GetEntities().Select(Describe))),
        ["sounds"] = new("that were heard, those that go on, and the music", _ => Tell([ear.Tell(), $"on and on: {ear.TellLoops()}", DescribeMusic()])),
        ["state"] = new("of the game, or NUMBER of one that the boss shall begin", deed =>
        {
            // With a number this is a deed that moves the boss to that state, and without one it
            // is a question.
            if (deed.Has(0))
                StartState((int)deed.Number(0));
            else
                Tell([DescribeState()]);
        }),
    };

    private static void Tell(IEnumerable<string> lines) => Console.WriteLine(string.Join('\n', lines));

    /// <summary>
    /// Each deed gets a step of its own, so two inputs in a row aren't merged into one moment.
    /// </summary>
    private void Do(Action deed)
    {
        deed();
        session.Step();
    }

    /// <summary>
    /// The finger is lifted where it last was, so no place is asked for. It must be down, as First
    /// throws when no touch has that number.
    /// </summary>
    private void Lift(int finger) => Do(() => Input.ReleaseTouch(finger, Input.Touches.First(touch => touch.FingerId == finger).Position));

    private void Focus(bool hasFocus)
    {
        Input.ChangeFocus(hasFocus);
        session.Play(1);
    }

    // A question takes no answer before.
    private SceneObject ReadAndFind(string text)
    {
        // With a dialog open, half a second passes before the search, so the answer is looked for
        // once the dialog has had time to take it.
        if (session.Main.Scene.HasDialog())
            session.Play(0.5f);
        return MustFind(text);
    }

    /// <summary>
    /// For callers that can't go on without the object. Find returns null instead, which "until"
    /// needs in order to keep waiting.
    /// </summary>
    private SceneObject MustFind(string text) => Find(text) ?? throw new IOException($"Nothing says \"{text}\".");

    // A second with a hand that picks up whatever lies there.
    private void Collect()
    {
        // The second is played first, so the controller has to be checked after it: the level may
        // have ended in the meantime. At most one pickup is clicked in a turn, the first that
        // isn't dead and is in state 0, so several lying there take several seconds.
        session.Play(1);
        if (session.HasController
            && session.Level.FindFirstEntity(static entity => entity.Type == EntityTypes.PICKUP && !entity.IsDead && entity.State == 0) is { } pickup)
            session.Click(session.OnScreen(pickup.GetCenter()));
    }

    // Whatever there is, machines, enemies and effects alike.
    private void Spawn(NamespaceID name, float column, float lane, float height, int variant) => session.Do(() =>
    {
        var level = session.Level;
        // Column and lane may be fractions, so 2.5 lies between two columns. The height is added
        // to the ground at that very spot, and 0 stands on it.
        var (x, z) = (level.GetEntityColumnXFloat(column), level.GetEntityLaneZFloat(lane));
        var looks = new SpawnParams();
        // Handed over together with the spawn, so the variant is known from the beginning and not
        // set on an entity that already exists.
        looks.SetProperty(LogicEntityProps.VARIANT, variant);
        if (level.Spawn(name, new Vector3(x, level.GetGroundY(x, z) + height, z), null, looks) is null)
            throw new IOException($"There is no {name}.");
    });

    /// <summary>
    /// Does the same to each entity of the given types, all within one session.Do.
    /// </summary>
    private void DoTo(int[] types, Action<Entity> deed) => session.Do(() =>
    {
        foreach (var entity in session.Level.GetEntities(types))
            deed(entity);
    });

    // Bosses keep what leads them through their states to themselves.
    private void StartState(int number)
    {
        // The state machine is reached by reflection: the types of the boss's behaviours are
        // searched for private static fields, and the first value that is an EntityStateMachine is
        // taken. A behaviour that keeps its machine in an instance field wouldn't be found.
        var boss = session.Level.GetEntities(EntityTypes.BOSS).FirstOrDefault() ?? throw new IOException("There is no boss.");
        var rules = boss.Definition.GetBehaviours<BossBehaviour>().Select(static behaviour => behaviour.GetType()).ToArray();
        var machine = rules.SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.NonPublic))
            .Select(static field => field.GetValue(null)).OfType<EntityStateMachine>().FirstOrDefault();
        // Covers both a missing machine and an unknown number. The message then lists the public
        // fields whose names begin with STATE_, without that beginning: a STATE_REST of 3 would
        // read "3 REST". They must be static or constant, since they are read without an instance.
        if (machine?.GetState(number) is null)
        {
            var states = rules.SelectMany(static type => type.GetFields()).Where(static field => field.Name.StartsWith("STATE_", StringComparison.Ordinal));
            throw new IOException($"{boss.GetDefinitionID().Path} has no state {number}. It has:\n"
                + string.Join('\n', states.Select(static state => $"  {state.GetValue(null)} {state.Name["STATE_".Length..]}").DefaultIfEmpty("  none")));
        }
        // Reached only when the machine knows the number, so the boss isn't put into a state that
        // doesn't exist.
        session.Do(() => machine.StartState(boss, number));
    }

    private void Inflict(string status)
    {
        // The word must be the exact name of a public method, capitals included.
        var method = typeof(VanillaEntityExt).GetMethod(status) ?? throw new IOException($"Nothing is called {status}.");
        // The arguments are chosen by the parameters, so methods with different signatures can be
        // called alike. An Entity parameter gets the target itself, even where it means a source.
        // The faction is tested before int, or it would be given 300: a target of faction 0 gets
        // 1, and one of faction 1 gets 0. Floats are 1, and anything else is null, which Invoke
        // turns into the default for a value type.
        DoTo(figures, entity => method.Invoke(null, [.. method.GetParameters().Select<ParameterInfo, object?>(parameter =>
            parameter.ParameterType == typeof(Entity) ? entity : parameter.Name == "faction" ? 1 - entity.GetFaction()
            : parameter.ParameterType == typeof(int) ? STATUS_TIME : parameter.ParameterType == typeof(float) ? 1f : null)]));
    }
}
