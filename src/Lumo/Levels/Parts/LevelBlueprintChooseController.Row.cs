/*
 * Keeps the row twice, as controllers in chosenBlueprintControllers and as views in View, with
 * equal indexes in both. A chosen card enters the list at once, while its view flies in and a
 * placeholder holds its place. A card sent back leaves the list at once too, and only its view is
 * still in the air. Code that moves or destroys views therefore calls ClearMovingBlueprints first,
 * so that the views of the remaining cards are really in the row.
 */
namespace Lumo.Levels.Parts;

// The row of chosen cards, and how cards fly there and back.
public sealed partial class LevelBlueprintChooseController
{
    // Each card's index is its place here.
    private readonly List<ChosenBlueprintController> chosenBlueprintControllers = [];
    /// <summary>
    /// Flights in both directions, from Fly until their finish callback removes them.
    /// </summary>
    private readonly List<MovingBlueprint> movingBlueprints = [];

    public static bool CanChooseBlueprint(NamespaceID? id) => NamespaceID.IsValid(id);

    public void ChooseBlueprint(int index)
    {
        if (choosingBlueprints.ElementAtOrDefault(index) is { } id)
            ChooseBlueprint(id, false);
    }

    public void ChooseBlueprint(NamespaceID id, bool isCommandBlock)
    {
        // The same id may be in the row twice, once plain and once imitated, because IsChosen
        // compares the command block flag too.
        if (!CanChooseBlueprint(id) || chosenBlueprintControllers.Count >= Level.GetSeedSlotCount() || IsChosen(id, isCommandBlock))
            return;
        LoadBlueprint(chosenBlueprintControllers.Count, new BlueprintChooseItem(id, isCommandBlock));
        Level.PlaySound(LogicSoundID.tap);
    }

    /// <summary>Sends a card back. Innate ones stay.</summary>
    public void UnchooseBlueprint(int index)
    {
        // The pattern also fails for null, so an index outside the row is ignored just like an
        // innate card.
        if (chosenBlueprintControllers.ElementAtOrDefault(index) is not { Innate: false })
            return;
        UnloadBlueprint(index);
        Level.PlaySound(LogicSoundID.tap);
        Controller.HideTooltip();
    }

    public void UnloadAllBlueprints()
    {
        // Cards still flying in land first, and then they are sent back like the others.
        ClearMovingBlueprints();
        for (var i = chosenBlueprintControllers.Count - 1; i >= 0; i--)
        {
            if (!chosenBlueprintControllers[i].Innate)
                UnloadBlueprint(i);
        }
    }

    public void MoveChosenBlueprint(int from, int to)
    {
        if (from == to)
            return;
        var card = chosenBlueprintControllers[from];
        var view = card.GetBlueprintUI();
        chosenBlueprintControllers.RemoveAt(from);
        View.RemoveChosenBlueprint(view);
        // The target counts places after the removal. In a row of 3, moving to 3 is clamped to 2,
        // which is the end.
        to = Math.Clamp(to, 0, chosenBlueprintControllers.Count);
        chosenBlueprintControllers.Insert(to, card);
        View.InsertChosenBlueprint(to, view);
        UpdateIndexes();
    }

    public void SwapChosenBlueprints(int first, int second)
    {
        if (first == second)
            return;
        var (low, high) = (Math.Min(first, second), Math.Max(first, second));
        // For A B C D and places 0 and 3, the first move gives B C D A. D is now at 2, hence high
        // - 1, and moving it to 0 gives D B C A. For neighbours the second move has nothing left
        // to do.
        MoveChosenBlueprint(low, high);
        MoveChosenBlueprint(high - 1, low);
    }

    private BlueprintChooseItem[] GetChooseItems() => [.. chosenBlueprintControllers.Select(static card => card.ToChooseItem())];

    private bool IsChosen(NamespaceID id, bool isCommandBlock) =>
        chosenBlueprintControllers.Exists(card => card.GetDefinitionID() == id && card.CommandBlock == isCommandBlock);

    private void UpdateIndexes()
    {
        for (var i = 0; i < chosenBlueprintControllers.Count; i++)
            chosenBlueprintControllers[i].Index = i;
    }

    private ChosenBlueprintController? CreateChosenBlueprint(int index, BlueprintChooseItem item)
    {
        // An id without a definition adds nothing to the row, and callers have to cope with null.
        if (Game.GetSeedDefinition(item.id) is not { } definition)
            return null;
        var view = View.CreateChosenBlueprint();
        View.InsertChosenBlueprint(index, view);
        view.Object.Position = View.GetChosenBlueprintPosition(index);
        var card = view.Object.Add<ChosenBlueprintController>();
        (card.CommandBlock, card.Innate) = (item.isCommandBlock, item.innate);
        card.Init(Controller, view, index, definition);
        chosenBlueprintControllers.Insert(index, card);
        UpdateIndexes();
        // Comes after the insertion, because the mark on the offered card is worked out from the
        // list.
        UpdateOffer(item.id, item.isCommandBlock);
        return card;
    }

    // Flies from where it was offered. An empty card keeps its place meanwhile.
    private void LoadBlueprint(int index, BlueprintChooseItem item)
    {
        if (CreateChosenBlueprint(index, item) is not { } card)
            return;
        var view = card.GetBlueprintUI();
        // CreateChosenBlueprint has already put the view into the row. It is taken out again to
        // fly, and the placeholder goes to the same index so that the cards behind it do not close
        // up.
        View.RemoveChosenBlueprintAt(index);
        var source = GetOfferedCard(item.id, item.isCommandBlock)?.Object.Position ?? View.GetChosenBlueprintPosition(index);
        view.Object.Position = source;

        var placeholder = View.CreateChosenBlueprint();
        placeholder.UpdateView(BlueprintViewData.Empty);
        View.InsertChosenBlueprint(index, placeholder);
        Fly(view, source, placeholder.Object, moving =>
        {
            // The place is looked up on landing, as the row may have changed during the flight. If
            // the card was sent back meanwhile, its placeholder is gone and nothing is inserted.
            if (view.Exists() && View.GetChosenBlueprintIndex(placeholder) is >= 0 and var place)
            {
                View.DestroyChosenBlueprintAt(place);
                View.InsertChosenBlueprint(place, view);
            }
            RemoveMovingBlueprint(moving);
        });
    }

    private void UnloadBlueprint(int index)
    {
        var card = chosenBlueprintControllers[index];
        var view = card.GetBlueprintUI();
        // Read before Unload, since the callback below needs both after the card has left the row.
        var (id, isCommandBlock) = (card.GetDefinitionID(), card.CommandBlock);
        // One that is still in the air has only a placeholder in the row.
        if (View.GetChosenBlueprintIndex(view) >= 0)
            View.RemoveChosenBlueprint(view);
        else
            View.DestroyChosenBlueprintAt(index);
        card.Unload();
        chosenBlueprintControllers.RemoveAt(index);
        UpdateIndexes();

        // Without an offered card to fly to, the view is destroyed on the spot.
        if (GetOfferedCard(id, isCommandBlock) is not { } target)
        {
            UpdateOffer(id, isCommandBlock);
            view.Object.Destroy();
            return;
        }
        Fly(view, view.Object.Position, target.Object, moving =>
        {
            // The mark is renewed only on landing and asks the row again, so a card that was
            // chosen anew during the flight stays marked.
            UpdateOffer(id, isCommandBlock);
            RemoveMovingBlueprint(moving);
        });
    }

    private void Fly(Blueprint view, Vector3 start, Platform.Scenes.SceneObject target, Action<MovingBlueprint> onFinished)
    {
        var moving = View.CreateMovingBlueprint();
        moving.Object.Position = start;
        moving.SetBlueprint(view);
        // The handler and the list entry are in place before SetMotion starts the flight, so its
        // end finds both.
        moving.OnMotionFinished += onFinished;
        movingBlueprints.Add(moving);
        moving.SetMotion(start, target);
    }

    private void RemoveMovingBlueprint(MovingBlueprint moving)
    {
        movingBlueprints.Remove(moving);
        View.RemoveMovingBlueprint(moving);
    }

    // Those on their way into the row arrive at once, the others are gone.
    private void ClearMovingBlueprints()
    {
        // Loops over a copy, because the finish callbacks remove entries from the list, and a List
        // that changes during foreach throws.
        foreach (var moving in movingBlueprints.ToArray())
            moving.Finish();
    }

    private void DestroyChosenBlueprints()
    {
        // Landing the cards first swaps placeholders for views, so that the loop destroys the
        // cards' own views. The marks in the offer are left to the caller.
        ClearMovingBlueprints();
        for (var i = chosenBlueprintControllers.Count - 1; i >= 0; i--)
        {
            chosenBlueprintControllers[i].Unload();
            View.DestroyChosenBlueprintAt(i);
        }
        chosenBlueprintControllers.Clear();
    }

    private Blueprint? GetOfferedCard(NamespaceID id, bool isCommandBlock) =>
        isCommandBlock ? View.GetCommandBlockSlotBlueprint() : View.GetBlueprintChooseItem(Array.IndexOf(choosingBlueprints, id));
}
