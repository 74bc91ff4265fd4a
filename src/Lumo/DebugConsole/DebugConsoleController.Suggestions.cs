/*
 * Keeps the completions for the word before the caret and the part of them that is shown.
 * UpdateSuggestions fills the list, MoveSuggestion and PageSuggestions change the choice through
 * SetSuggestionIndex, and Complete writes it into the command. suggestionIndex counts from the
 * start of the whole list, whereas the ui is given places counted from currentSuggestionViewStart.
 */
namespace Lumo.DebugConsole;

// A list of what one could write, of which some lines are shown.
public sealed partial class DebugConsoleController
{
    private readonly List<string> currentSuggestions = [];
    private int currentSuggestionViewStart;
    private int suggestionIndex;
    private bool isAutoCompleteActive;

    /// <summary>Lines that are seen before the chosen one when the list moves.</summary>
    public int suggestionMoveMargin = 1;
    public int maxSuggestionCount = 10;

    private void UpdateSuggestions()
    {
        if (!ui.GetCommand().StartsWith(CommandUtility.COMMAND_CHARACTER) || historyNavigated)
        {
            HideSuggestions();
            return;
        }
        var caret = ui.GetStringPosition();
        // Only the text up to the caret counts; what follows it has no influence on the
        // suggestions.
        if (CommandUtility.SplitCommand(ui.GetCommand()[..caret]) is not [.., var last] parts)
            return;
        currentSuggestions.Clear();
        Main.DebugManager.FillSuggestions(parts, currentSuggestions);
        currentSuggestions.Sort(StringComparer.Ordinal);
        if (currentSuggestions.Count == 0)
        {
            HideSuggestions();
            return;
        }
        (currentSuggestionViewStart, suggestionIndex, isAutoCompleteActive) = (0, 0, true);
        ui.ShowAutoCompletePanel();
        RefreshSuggestions();
        // The panel stands where the word begins: with the caret at 8 and a word of 3 characters,
        // at 5.
        ui.SetAutoCompletePosition(caret - last.Length);
    }

    private void HideSuggestions()
    {
        isAutoCompleteActive = false;
        ui.HideAutoCompletePanel();
    }

    /// <summary>
    /// The two last arguments tell whether there is more above and below. Of 25 suggestions with a
    /// start of 5 and 10 lines, 5 to 14 are shown, with more on both sides.
    /// </summary>
    private void RefreshSuggestions() => ui.SetAutoCompleteSelections(
        [.. currentSuggestions.Skip(currentSuggestionViewStart).Take(maxSuggestionCount)], suggestionIndex - currentSuggestionViewStart,
        currentSuggestionViewStart > 0, currentSuggestionViewStart + maxSuggestionCount < currentSuggestions.Count);

    private void MoveSuggestion(int direction)
    {
        // Wraps around at the ends. Adding the count keeps the remainder from going negative: of
        // 5, a step of -1 from 0 gives 4.
        if (currentSuggestions.Count > 0)
            SetSuggestionIndex((suggestionIndex + direction + currentSuggestions.Count) % currentSuggestions.Count);
    }

    private void PageSuggestions(int step)
    {
        // Unlike single steps, pages stop at the first and last suggestion.
        if (currentSuggestions.Count > 0)
            SetSuggestionIndex(Math.Clamp(suggestionIndex + step, 0, currentSuggestions.Count - 1));
    }

    private void SetSuggestionIndex(int index)
    {
        suggestionIndex = index;
        var start = currentSuggestionViewStart;
        // The view moves only when the choice comes near its edge. With a margin of 1 and 10
        // lines, going up to 5 in a view that starts at 5 moves the start to 4; going down to 10
        // in a view that starts at 0 moves it to 1.
        if (index - suggestionMoveMargin < start && start >= 1)
            start = Math.Max(0, index - suggestionMoveMargin);
        if (index + suggestionMoveMargin >= start + maxSuggestionCount && currentSuggestions.Count > start + maxSuggestionCount)
            start = Math.Min(index + suggestionMoveMargin, currentSuggestions.Count) - maxSuggestionCount;
        if (start != currentSuggestionViewStart)
        {
            currentSuggestionViewStart = start;
            RefreshSuggestions();
        }
        ui.SetCurrentAutoComplete(index - start);
    }

    // The word before the caret becomes the chosen one.
    private void Complete()
    {
        if (suggestionIndex < 0 || suggestionIndex >= currentSuggestions.Count)
            return;
        var caret = ui.GetStringPosition();
        var (head, tail) = (ui.GetCommand()[..caret], ui.GetCommand()[caret..]);
        // The last word before the caret is dropped, as the suggestion takes its place; the words
        // before it are joined by single spaces.
        var prefix = string.Join(' ', CommandUtility.SplitCommand(head).SkipLast(1));
        var completed =
            $"{CommandUtility.COMMAND_CHARACTER}{(string.IsNullOrWhiteSpace(prefix) ? string.Empty : prefix + " ")}{currentSuggestions[suggestionIndex]}";
        ui.SetCommand(completed + tail);
        // The caret goes behind the inserted word and before the untouched tail, so that the new
        // suggestions are for that word.
        ui.SetStringPosition(completed.Length);
        UpdateSuggestions();
    }
}
