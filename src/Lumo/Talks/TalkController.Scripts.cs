/*
 * Runs lists of stage directions one after another. RunScripts awaits ExecuteScript, which handles
 * the two directions that take time, section and delay, and passes the rest to ExecuteScriptSync;
 * the fades of pictures, colours, portal, music and loop sounds all end in ExecuteFade. Some
 * directions lead back into the talk: sentence and next start a sentence whose own scripts run as
 * a further, overlapping RunScripts, while section awaits its start scripts inside the current
 * run. RunningScriptCount counts these runs, and RunScripts lowers the blocker only when the count
 * is back at zero.
 */
using System.Globalization;

namespace Lumo.Talks;

// Stage directions.
public sealed partial class TalkController
{
    private static readonly NamespaceID DEFAULT_VARIANT_ID = new("lumo", "normal");
    private static readonly TalkScript[] emptyScripts = [];
    /// <summary>
    /// Taken only where the skip scripts are null; an empty list counts as given, and then nothing
    /// runs.
    /// </summary>
    private static readonly TalkScript[] defaultSectionSkipScripts = [new("end", [])];
    private static readonly TalkScript[] defaultSentenceClickScripts = [new("next", [])];

    private bool showingTalkItem;

    /// <summary>
    /// Goes above 1 when runs nest or overlap: a section direction keeps its outer run counted
    /// while the start scripts of the new section are counted too.
    /// </summary>
    public int RunningScriptCount { get; private set; }

    private async Task RunScripts(TalkScript[] scripts)
    {
        RunningScriptCount++;
        ui.SetBlockerActive(true);
        // A direction that throws, for instance on a number that cannot be parsed, ends the rest
        // of its list and the exception goes on to the caller. The finally keeps the count right
        // even then; otherwise it would never return to zero and later runs would leave the
        // blocker up.
        try
        {
            foreach (var script in scripts)
                await ExecuteScript(script);
        }
        finally
        {
            RunningScriptCount--;
            ui.SetBlockerActive(RunningScriptCount > 0);
        }
    }

    private async Task ExecuteScript(TalkScript script)
    {
        switch (script.function)
        {
            case "section":
                // The jump does not cut this list short: its next direction runs once the start
                // scripts of the new section are done and its first sentence has been started.
                await StartSection(ParseArgumentInt(script.arguments[0]));
                break;
            case "delay":
                // The completion source tells one talk from another, for each start makes a new
                // one and EndTalk sets the field to null. With no talk on, as when RunWithoutWords
                // meets a delay, IsTalking is false and clicks stay off.
                var talk = talkCompletion;
                canClick = false;
                await Main.CoroutineManager.DelaySeconds(ParseArgumentFloat(script.arguments[0]));
                // Nobody is to click into a talk that has ended, or into the start of the next one.
                if (IsTalking && talkCompletion == talk)
                    canClick = true;
                break;
            default:
                ExecuteScriptSync(script);
                break;
        }
    }

    private void ExecuteScriptSync(TalkScript script)
    {
        var arguments = script.arguments;
        // A name that matches no case does nothing, which is also how the script made from an
        // empty text passes.
        switch (script.function)
        {
            case "foreground": ExecutePicture(arguments, ui.SetForegroundSprite, ui.SetForegroundAlpha, ui.StartForegroundFade); break;
            case "background": ExecutePicture(arguments, ui.SetBackgroundSprite, ui.SetBackgroundAlpha, ui.StartBackgroundFade); break;
            case "forecolor": ExecuteColor(arguments, ui.SetForecolor, ui.StartForecolorFade); break;
            case "backcolor": ExecuteColor(arguments, ui.SetBackcolor, ui.StartBackcolorFade); break;
            case "portal": ExecutePortal(arguments); break;
            case "music": ExecuteMusic(arguments); break;
            case "loopsound": ExecuteLoopSound(arguments); break;
            case "playsound": Main.SoundManager.Play2D(ParseArgumentNamespaceID(arguments[0])); break;
            // The second and third arguments change places on the way: shake 0.2 0.8 0.1 calls
            // AddShake(0.2, 0.1, 0.8). Without arguments the call is AddShake(0.1, 0, 0.5).
            case "shake": Main.ShakeManager.AddShake(GetFloat(arguments, 0, 0.1f), GetFloat(arguments, 2, 0), GetFloat(arguments, 1, 0.5f)); break;
            // Every word other than hide shows the bubble.
            case "bubble": ui.SetSpeechBubbleShowing(arguments[0] != "hide"); break;
            case "item": ExecuteItem(arguments); break;
            case "character": ExecuteCharacter(arguments); break;
            // The index is absolute within the current section. The scripts of that sentence are
            // not awaited, so directions after this one do not wait for them.
            case "sentence": SetSentence(ParseArgumentInt(arguments[0])); break;
            case "next": NextSentence(); break;
            case "end": EndTalk(); break;
            case "unlock": ExecuteUnlock(arguments, Main.SaveManager.Unlock); break;
            case "relock": ExecuteUnlock(arguments, Main.SaveManager.Relock); break;
            case "action": ExecuteAction(arguments); break;
        }
    }

    /// <summary>
    /// Serves foreground and background alike through the setters passed in. The word fade is cut
    /// off before the rest is handed on: foreground fade 0 1 2 reaches ExecuteFade as 0 1 2, which
    /// sets the alpha to 0 and fades to 1 with a duration of 2.
    /// </summary>
    private void ExecutePicture(string[] arguments, Action<Sprite?> setSprite, Action<float> setAlpha, Action<float, float> startFade)
    {
        switch (arguments[0])
        {
            case "change": setSprite(Main.GetFinalSprite(ParseArgumentSpriteReference(arguments[1]))); break;
            case "alpha": setAlpha(ParseArgumentFloat(arguments[1])); break;
            case "fade": ExecuteFade(arguments[1..], ParseArgumentFloat, setAlpha, startFade); break;
        }
    }

    private static void ExecuteColor(string[] arguments, Action<Color> setColor, Action<Color, float> startFade)
    {
        switch (arguments[0])
        {
            case "set": setColor(ParseArgumentColor(arguments[1])); break;
            case "fade": ExecuteFade(arguments[1..], ParseArgumentColor, setColor, startFade); break;
        }
    }

    private void ExecutePortal(string[] arguments)
    {
        switch (arguments[0])
        {
            case "set": Main.Scene.SetPortalAlpha(ParseArgumentFloat(arguments[1])); break;
            case "fade": ExecuteFade(arguments[1..], ParseArgumentFloat, Main.Scene.SetPortalAlpha, Main.Scene.StartPortalFade); break;
        }
    }

    private void ExecuteMusic(string[] arguments)
    {
        var music = Main.MusicManager;
        switch (arguments[0])
        {
            case "play": music.Play(ParseArgumentNamespaceID(arguments[1])); break;
            case "stop": music.Stop(); break;
            case "volume":
                music.SetVolume(ParseArgumentFloat(arguments[1]));
                // Ends a fade begun earlier, so that it does not carry the volume on to its own
                // target after this set.
                music.StopFade();
                break;
            case "fade": ExecuteFade(arguments[1..], ParseArgumentFloat, music.SetVolume, music.StartFade); break;
        }
    }

    private void ExecuteLoopSound(string[] arguments)
    {
        var sounds = Main.SoundManager;
        // The id comes second in every form, so values begin at the third argument: loopsound fade
        // ID 0 2 fades ID to 0 with a duration of 2.
        var id = ParseArgumentNamespaceID(arguments[1]);
        switch (arguments[0])
        {
            case "play": sounds.PlayLoopSound(id); break;
            case "stop": sounds.StopLoopSound(id); break;
            case "volume":
                sounds.SetLoopSoundIntensity(id, ParseArgumentFloat(arguments[2]));
                sounds.StopFadeLoopSound(id);
                break;
            case "fade":
                ExecuteFade(
                    arguments[2..], ParseArgumentFloat,
                    intensity => sounds.SetLoopSoundIntensity(id, intensity), (target, duration) => sounds.StartFadeLoopSound(id, target, duration));
                break;
        }
    }

    private void ExecuteItem(string[] arguments)
    {
        switch (arguments[0])
        {
            case "show":
                ui.ShowTalkItem(Main.GetFinalSprite(ParseArgumentSpriteReference(arguments[1])));
                showingTalkItem = true;
                Main.SoundManager.Play2D(VanillaSoundID.Get("dialog_item_show"));
                break;
            // With no item out, hide matches no case, so its sound is not played for nothing.
            case "hide" when showingTalkItem:
                HideItem();
                Main.SoundManager.Play2D(VanillaSoundID.Get("dialog_item_hide"));
                break;
        }
    }

    /// <summary>
    /// Makes no sound itself: ResetForEnding calls it whether or not an item is out, and only the
    /// hide direction adds the sound.
    /// </summary>
    private void HideItem()
    {
        ui.HideTalkItem();
        showingTalkItem = false;
    }

    private void ExecuteCharacter(string[] arguments)
    {
        // These three carry no id, so they must return before the second argument is read below,
        // which would throw on an array of one.
        switch (arguments[0])
        {
            case "leaveall": AllCharactersLeave(); return;
            case "clear": ClearCharacters(); return;
            // Adds to whoever is on stage already; clear or leaveall has to come first where the
            // stage should be empty.
            case "init": InitSectionCharacters(GetSection()); return;
        }

        var id = ParseArgumentNamespaceID(arguments[1]);
        // This is -1 for somebody not on stage, and the methods below then do nothing. The create
        // direction does not look at it, so creating an id that is already there adds a second
        // entry.
        var index = GetCharacterIndex(id);
        switch (arguments[0])
        {
            case "create":
                // The variant is the fourth argument, after create, the id and the side; without
                // it the default variant is used.
                CreateCharacter(id, arguments.Length > 3 ? ParseArgumentNamespaceID(arguments[3]) : DEFAULT_VARIANT_ID, ParseCharacterSide(arguments[2]));
                break;
            case "leave": CharacterLeaveAt(index); break;
            case "variant": SetCharacterVariant(index, id, ParseArgumentNamespaceID(arguments[2])); break;
            case "faint": CharacterFaint(index, GetFloat(arguments, 2, 1)); break;
            case "layer" when arguments[2] == "first": GetCharacter(index)?.SetToTheFirstLayer(); break;
            case "layer" when arguments[2] == "last": GetCharacter(index)?.SetToTheLastLayer(); break;
        }
    }

    /// <summary>
    /// Serves unlock and relock. While canUnlock is false neither has an effect; otherwise each
    /// direction writes the save file at once, so two unlocks in a list save twice.
    /// </summary>
    private void ExecuteUnlock(string[] arguments, Action<NamespaceID> change)
    {
        if (!canUnlock || arguments.Length == 0)
            return;
        change(ParseArgumentNamespaceID(arguments[0]));
        Main.SaveManager.SaveToFile();
    }

    private void ExecuteAction(string[] arguments)
    {
        if (OnTalkAction is null || arguments.Length == 0)
            return;
        // A handler that reads past the arguments it was given throws one of the two types caught
        // here; that is logged and the list goes on with its next direction. An exception of
        // another type leaves the method and ends the list.
        try
        {
            OnTalkAction(arguments[0], arguments[1..]);
        }
        catch (Exception exception) when (exception is ArgumentException or IndexOutOfRangeException)
        {
            Log.LogMessage($"动作\"{arguments[0]}\"的参数数组大小({arguments.Length - 1})不足：{exception}");
        }
    }

    // TO, or TO and DURATION, or FROM, TO and DURATION.
    private static void ExecuteFade<T>(string[] arguments, Func<string, T> parse, Action<T> set, Action<T, float> fade)
    {
        // A lone 0.5 fades to 0.5 with a duration of 1, and 0.5 2 does so with a duration of 2.
        // With 0 1 2 the value is first set to 0, then faded to 1. Arguments after the third are
        // ignored.
        switch (arguments.Length)
        {
            case 0: break;
            case 1: fade(parse(arguments[0]), 1); break;
            case 2: fade(parse(arguments[0]), ParseArgumentFloat(arguments[1])); break;
            default:
                set(parse(arguments[0]));
                fade(parse(arguments[1]), ParseArgumentFloat(arguments[2]));
                break;
        }
    }

    /// <summary>
    /// Only a missing argument gives the default; one that is there but is no number throws.
    /// </summary>
    private static float GetFloat(string[] arguments, int index, float defaultValue) =>
        index < arguments.Length ? ParseArgumentFloat(arguments[index]) : defaultValue;

    private static int ParseArgumentInt(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    /// <summary>
    /// The invariant culture keeps the point as the decimal mark on every machine; under a German
    /// culture 0.5 would be read as 5.
    /// </summary>
    private static float ParseArgumentFloat(string text) => float.Parse(text, CultureInfo.InvariantCulture);
    /// <summary>
    /// Unlike the numbers, a colour that cannot be read does not throw but becomes 1, 1, 1, 0.
    /// </summary>
    private static Color ParseArgumentColor(string text) => Color.TryParse(text, out var color) ? color : new Color(1, 1, 1, 0);
    private static NamespaceID ParseArgumentNamespaceID(string text) => NamespaceID.Parse(text, Global.BuiltinNamespace);
    private static SpriteReference ParseArgumentSpriteReference(string text) => SpriteReference.Parse(text, Global.BuiltinNamespace);

    private static CharacterSide ParseCharacterSide(string text) => text switch
    {
        "left" => CharacterSide.Left,
        "right" => CharacterSide.Right,
        "self" => CharacterSide.Self,
        _ => CharacterSide.None,
    };
}
