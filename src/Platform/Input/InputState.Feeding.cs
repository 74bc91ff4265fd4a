/*
 * Turns what the window reports into the state that the rest of InputState answers from. The
 * feeding methods only put entries in one queue, so nothing they say shows before NextFrame.
 * NextFrame drops what belonged to the last frame, then lets Apply take entries in the order they
 * came until MustWait holds one back; that one and those behind it stay queued for a later frame.
 * Nothing here locks, so feeding and NextFrame must not run at the same time.
 */
namespace Lumo.Platform.Input;

public sealed partial class InputState
{
    private enum Kind
    {
        KeyDown,
        KeyRepeat,
        KeyUp,
        ButtonDown,
        ButtonUp,
        Mouse,
        Wheel,
        TouchDown,
        TouchMove,
        TouchUp,
        TouchCancel,
        Text,
        Composition,
        Focus,
        Quit,
    }

    /// <summary>
    /// What the fields hold depends on the kind: Number is a key, a button, a finger or 1 for
    /// gained focus, and Place is a position or the turns of the wheel.
    /// </summary>
    private readonly record struct Entry(Kind Kind, int Number = 0, Vector2 Place = default, Composition Text = default);

    private readonly Queue<Entry> waiting = [];

    /// <param name="key">None for one that the game has no name for.</param>
    public void PressKey(KeyCode key, bool isRepeat = false) => waiting.Enqueue(new(isRepeat ? Kind.KeyRepeat : Kind.KeyDown, (int)key));
    public void ReleaseKey(KeyCode key) => waiting.Enqueue(new(Kind.KeyUp, (int)key));
    public void PressButton(int button) => waiting.Enqueue(new(Kind.ButtonDown, button));
    public void ReleaseButton(int button) => waiting.Enqueue(new(Kind.ButtonUp, button));
    public void MoveMouse(Vector2 position) => waiting.Enqueue(new(Kind.Mouse, 0, position));
    public void TurnWheel(Vector2 turns) => waiting.Enqueue(new(Kind.Wheel, 0, turns));
    public void PressTouch(int finger, Vector2 position) => waiting.Enqueue(new(Kind.TouchDown, finger, position));
    public void MoveTouch(int finger, Vector2 position) => waiting.Enqueue(new(Kind.TouchMove, finger, position));
    public void ReleaseTouch(int finger, Vector2 position, bool isCanceled = false) =>
        waiting.Enqueue(new(isCanceled ? Kind.TouchCancel : Kind.TouchUp, finger, position));
    /// <summary>
    /// Typed text travels inside a Composition because an entry has no string of its own; Apply
    /// reads only its Text.
    /// </summary>
    public void TypeText(string text) => waiting.Enqueue(new(Kind.Text, Text: new(text, 0, 0)));
    public void Compose(Composition composition) => waiting.Enqueue(new(Kind.Composition, Text: composition));
    public void ChangeFocus(bool hasFocus) => waiting.Enqueue(new(Kind.Focus, hasFocus ? 1 : 0));
    public void Quit() => waiting.Enqueue(new(Kind.Quit));

    /// <summary>Takes the wish to leave back, when the player thought better of it.</summary>
    public void CancelQuit() => IsQuitting = false;

    /// <summary>Begins a frame with what was fed since the last one.</summary>
    public void NextFrame()
    {
        // Only what lasts one frame is emptied; held keys, held buttons, the mouse position and
        // the composition carry over.
        down.Clear();
        up.Clear();
        typed.Clear();
        (downButtons, upButtons, Wheel, TypedText, hasUnknownKey) = (0, 0, Vector2.Zero, "", false);
        // Ended touches stay listed for the frame in which they end. They must go before the loop
        // below, which would turn them into resting fingers.
        touches.RemoveAll(static t => t.Phase is TouchPhase.Ended or TouchPhase.Canceled);
        for (var i = 0; i < touches.Count; i++)
            touches[i] = touches[i] with { Phase = TouchPhase.Stationary };
        // A second click, or the lifting of a finger that just came, waits for the next frame: each is seen once.
        while (waiting.TryPeek(out var next) && !MustWait(next))
            Apply(waiting.Dequeue());
    }

    /// <summary>
    /// Holds an entry back when it would hide one already applied in this frame. Fed A down, A up,
    /// A down, the first two pass, so the key counts as down and up at once; the third finds A in
    /// down and waits. A new touch waits while its number is still listed, so that Find stays
    /// unambiguous.
    /// </summary>
    private bool MustWait(in Entry next) => next.Kind switch
    {
        Kind.KeyDown => down.Contains((KeyCode)next.Number),
        Kind.KeyUp => up.Contains((KeyCode)next.Number),
        Kind.ButtonDown => Has(downButtons, next.Number),
        Kind.ButtonUp => Has(upButtons, next.Number),
        // A button counts where the mouse was.
        Kind.Mouse => (downButtons | upButtons) != 0 && next.Place != MousePosition,
        Kind.TouchDown => Find(next.Number) >= 0,
        Kind.TouchMove or Kind.TouchUp or Kind.TouchCancel => Find(next.Number) is >= 0 and var i && touches[i].Phase == TouchPhase.Began,
        _ => false,
    };

    private void Apply(in Entry next)
    {
        switch (next.Kind)
        {
            // Stands before the other key cases so that None never enters held, down or typed,
            // where unnamed keys would pass for one and the same.
            case Kind.KeyDown or Kind.KeyRepeat when next.Number == (int)KeyCode.None:
                hasUnknownKey = true;
                break;
            // Add is false for a key already held, so a second press without a release changes
            // nothing.
            case Kind.KeyDown when held.Add((KeyCode)next.Number):
                down.Add((KeyCode)next.Number);
                typed.Add((KeyCode)next.Number);
                break;
            case Kind.KeyRepeat:
                typed.Add((KeyCode)next.Number);
                break;
            // A release counts only for a held key: one that arrives after LetGo emptied held is
            // dropped.
            case Kind.KeyUp when held.Remove((KeyCode)next.Number):
                up.Add((KeyCode)next.Number);
                break;
            // Shifts of an int wrap at 32, so without the range button 32 would set the bit of
            // button 0.
            case Kind.ButtonDown when next.Number is >= 0 and < 32:
                heldButtons |= 1 << next.Number;
                downButtons |= 1 << next.Number;
                break;
            case Kind.ButtonUp when Has(heldButtons, next.Number):
                heldButtons &= ~(1 << next.Number);
                upButtons |= 1 << next.Number;
                break;
            case Kind.Mouse:
                MousePosition = next.Place;
                break;
            case Kind.Wheel:
                // Several turns in one frame add up.
                Wheel += next.Place;
                break;
            case Kind.TouchDown:
                touches.Add(new(next.Number, next.Place, TouchPhase.Began));
                break;
            case Kind.TouchMove or Kind.TouchUp or Kind.TouchCancel:
                // A finger that is not listed is ignored. A move and a lift in one frame leave
                // only the lift, at its own position.
                if (Find(next.Number) is >= 0 and var i)
                    touches[i] = new(next.Number, next.Place, next.Kind switch
                    {
                        Kind.TouchMove => TouchPhase.Moved,
                        Kind.TouchUp => TouchPhase.Ended,
                        _ => TouchPhase.Canceled,
                    });
                break;
            case Kind.Text:
                TypedText += next.Text.Text;
                Composition = Composition.None;
                break;
            case Kind.Composition:
                Composition = next.Text;
                break;
            case Kind.Focus:
                HasFocus = next.Number != 0;
                if (!HasFocus)
                    LetGo();
                break;
            case Kind.Quit:
                // Stays set over frames until CancelQuit is called.
                IsQuitting = true;
                break;
        }
    }

    /// <summary>Nobody tells a window without focus that a key was released.</summary>
    private void LetGo()
    {
        // Has to come before held is emptied. A key pressed in this same frame then reads as both
        // down and up.
        up.UnionWith(held);
        held.Clear();
        upButtons |= heldButtons;
        heldButtons = 0;
        Composition = Composition.None;
        // Readers see the canceled touches for this frame, and the next NextFrame removes them.
        for (var i = 0; i < touches.Count; i++)
            touches[i] = touches[i] with { Phase = TouchPhase.Canceled };
    }

    private int Find(int finger)
    {
        for (var i = 0; i < touches.Count; i++)
        {
            if (touches[i].FingerId == finger)
                return i;
        }
        return -1;
    }
}
