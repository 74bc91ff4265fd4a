/*
 * Unrolls the text of an element into notes on a grid of steps. Read hands the text to the first
 * Play, which splits it into words; the second repeats what stands in brackets, and the third
 * handles a single word, going back to the first for named bars. All three move the same step
 * counter and add to the same list, so words must be played in order. Text that breaks the rules
 * ends in a DocumentException.
 */
using System.Xml.Linq;
using Lumo.Platform.Documents;

namespace Lumo.Platform.Sounds.Synthesis;

/// <summary>One note of a part; the place and length count in steps. Without a key it is a beat of the instrument's own pitch.</summary>
internal readonly record struct ScoreNote(int Step, int Steps, int? Key, float Strength);

/// <summary>
/// Reads notes from text, a word for each step: "c4" starts a note, "c4+e4+g4" a chord, "x" a beat, "-" holds, "." is silent;
/// "!" after a note makes it strong, "," soft. "|" ends a bar, "( ... )x4" plays something four times, "{verse}" puts in named bars.
/// </summary>
internal sealed class Score(XElement element, IReadOnlyDictionary<string, string> named, int stepsInBar)
{
    private const int MOST_STEPS = 20000;

    private readonly List<ScoreNote> notes = [];
    private int step;
    /// <summary>
    /// How many notes at the end of the list a "-" lengthens. A chord of three sets it to 3, a "."
    /// to 0, so that "-" after a rest only passes time. A "|" leaves it alone, so notes can be held
    /// across bars.
    /// </summary>
    private int held;

    public IReadOnlyList<ScoreNote> Notes => notes;
    public int Steps => step;

    public static Score Read(XElement element, IReadOnlyDictionary<string, string> named, int stepsInBar)
    {
        var score = new Score(element, named, stepsInBar);
        score.Play(element.Value, 0);
        // The last bar needs no "|" after it, so its length is checked here.
        if (score.step % stepsInBar != 0)
            throw new DocumentException(element, $"the last bar has {score.step % stepsInBar} steps, not {stepsInBar}");
        return score;
    }

    private void Play(string text, int depth)
    {
        // Brackets and named bars both add to the depth, so nesting that goes deeper than 8 is
        // refused even without a circle.
        if (depth > 8)
            throw new DocumentException(element, "its bars call each other in a circle");
        // No space goes in after ")", because the count has to stay in the same word: ")x4".
        var words = text.Replace("(", " ( ").Replace(")", " )").Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        Play(words, depth);
    }

    private void Play(ReadOnlySpan<string> words, int depth)
    {
        for (var i = 0; i < words.Length; i++)
        {
            if (words[i] != "(")
            {
                Play(words[i], words[i], depth);
                continue;
            }
            var end = i + 1;
            // Counts open brackets, so that end stops at the partner of this one and not at that
            // of an inner one.
            for (var open = 1; end < words.Length; end++)
            {
                open += words[end] == "(" ? 1 : words[end][0] == ')' ? -1 : 0;
                if (open == 0)
                    break;
            }
            // Skips ")x" to read the count. A bare ")" leaves an empty text, which fails to parse
            // and is reported too.
            if (end == words.Length || !int.TryParse(words[end].AsSpan(Math.Min(2, words[end].Length)), out var times) || times is < 1 or > 500)
                throw new DocumentException(element, "a bracket should end like \")x4\"");
            for (var time = 0; time < times; time++)
                Play(words[(i + 1)..end], depth + 1);
            i = end;
        }
    }

    private void Play(string word, ReadOnlySpan<char> note, int depth)
    {
        if (word == "|")
        {
            if (step % stepsInBar != 0)
                throw new DocumentException(element, $"bar {step / stepsInBar + 1} has {step % stepsInBar} steps, not {stepsInBar}");
            return;
        }
        if (word[0] == '{')
        {
            Play(named.TryGetValue(word.Trim('{', '}'), out var bars) ? bars : throw new DocumentException(element, $"there are no bars {word}"), depth + 1);
            return;
        }
        // The step is counted before the note is made, which is why the note and the message below
        // use step - 1.
        if (++step > MOST_STEPS)
            throw new DocumentException(element, "it is too long");
        if (word == "-")
        {
            for (var i = notes.Count - held; i < notes.Count; i++)
                notes[i] = notes[i] with { Steps = notes[i].Steps + 1 };
            return;
        }
        held = 0;
        if (word == ".")
            return;
        // The mark stands at the end of the word and counts for the whole chord: "c4+e4!" makes
        // both notes 1.35 strong.
        var strength = note[^1] switch { '!' => 1.35f, ',' => 0.6f, _ => 1 };
        if (strength != 1)
            note = note[..^1];
        foreach (var part in note.Split('+'))
        {
            int? key = null;
            if (note[part] is not "x")
                key = Synthesis.Notes.TryParseKey(note[part], out var found)
                    ? found
                    : throw new DocumentException(element, $"\"{word}\" in bar {(step - 1) / stepsInBar + 1} is no note");
            notes.Add(new(step - 1, 1, key, strength));
            held++;
        }
    }
}
