using Lumo.Platform.Input;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Widgets;

/// <summary>One of several texts, chosen from a list that opens below it, or above where there is no room.</summary>
public sealed class Dropdown : Control, IPointerClickHandler
{
    private readonly List<SceneObject> items = [];
    private List<string> options = [];
    private int value;

    /// <summary>The texts to choose from. Set the list anew, or call <see cref="Refresh"/>, when they change.</summary>
    public List<string> Options
    {
        get => options;
        set
        {
            options = value;
            Refresh();
        }
    }

    /// <summary>The number of the chosen text. Setting it tells <see cref="OnValueChanged"/>, if it changes.</summary>
    public int Value
    {
        get => value;
        set => Set(value, true);
    }

    /// <summary>Shows the chosen text.</summary>
    public Label? Caption { get; set; }

    /// <summary>The sleeping list. If it has a scroll view, that begins at the chosen text.</summary>
    public Box? List { get; set; }

    /// <summary>The sleeping model of a line, with a label somewhere in it; on for the chosen text.</summary>
    public Toggle? Item { get; set; }

    public Action<int>? OnValueChanged { get; set; }

    [NotAuthored]
    public bool IsOpen { get; private set; }

    /// <summary>Chooses without telling anybody.</summary>
    public void SetSilently(int newValue) => Set(newValue, false);

    /// <summary>Shows the texts as they are now.</summary>
    public void Refresh()
    {
        if (Caption is not null)
            Caption.Text = value >= 0 && value < options.Count ? options[value] : "";
        if (IsOpen)
            Close();
    }

    public void Open()
    {
        if (IsOpen || List is null || Item is null || options.Count == 0)
            return;
        IsOpen = true;
        // They only slept: the second of two quick clicks must find the line that the first one chose.
        foreach (var item in items)
            item.Destroy();
        items.Clear();
        for (var i = 0; i < options.Count; i++)
            items.Add(MakeItem(i));
        List.Object.Active = true;
        Tree.Share<PointerSystem>().OnPress += CloseElsewhere;
        Turn(false);
        List.Rebuild();
        if (List.Canvas?.Box.SceneArea is { } screen && List.SceneArea.Y < screen.Y)
            Turn(true);
        // In a long list the chosen text is seen at once.
        if (List.Object.GetInChildren<ScrollView>() is { } view)
            view.SetSilently(view.Range * value / Math.Max(1, options.Count - 1));
    }

    public void Close()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        List!.Object.Active = false;
        Tree.Share<PointerSystem>().OnPress -= CloseElsewhere;
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.IsMouseButNotLeft || !IsInteractable)
            return;
        if (!IsOpen)
            Open();
        // Its scroll bar and its edge choose nothing.
        else if (!List!.Object.Holds(pointer.PressHit.Object))
            Close();
    }

    protected override void OnCreate() => Refresh();

    protected override void OnFrame(float deltaTime)
    {
        if (IsOpen && Tree.Share<PointerSystem>().Input.TakeKeyDown(KeyCode.Escape))
            Close();
    }

    protected override void OnDisable()
    {
        Close();
        base.OnDisable();
    }

    private void Set(int newValue, bool tell)
    {
        var isNew = newValue != value;
        value = newValue;
        Refresh();
        if (isNew && tell)
            OnValueChanged?.Invoke(value);
    }

    private SceneObject MakeItem(int index)
    {
        var item = Item!.Object.Copy(Item.Object.Parent, options[index]);
        item.Active = true;
        if (item.GetInChildren<Label>(true) is { } label)
            label.Text = options[index];
        var toggle = item.Get<Toggle>()!;
        toggle.SetSilently(index == value);
        toggle.OnValueChanged = _ =>
        {
            Close();
            Value = index;
        };
        return item;
    }

    /// <summary>Hangs the list below the box, or stands it on top.</summary>
    private void Turn(bool up)
    {
        var edge = up ? 1 : 0;
        List!.Anchors = List.Anchors with { Y = edge, W = edge };
        List.Pivot = new(List.Pivot.X, 1 - edge);
    }

    private void CloseElsewhere(PointerEvent pointer)
    {
        if (Object.Holds(pointer.Hit.Object))
            return;
        Close();
        // Whoever only wants it closed would change what lies beside it.
        pointer.TakePress();
    }
}
