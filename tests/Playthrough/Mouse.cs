namespace Lumo.Playthrough;

/// <summary>A mouse that points at the lawn. On the test host, a point of the screen is a point of the lawn.</summary>
public sealed class Mouse : IGlobalInput
{
    private readonly Battle battle;
    private Vector2 position;
    private bool isHeld;

    public Mouse(Battle battle)
    {
        this.battle = battle;
        battle.Game.Use<IGlobalInput>(this);
    }

    /// <summary>To be called each tick, as the game looks at the mouse each frame.</summary>
    public void Point(Vector3 target, bool holds)
    {
        position = new Vector2(target.X, target.Z + target.Y);
        isHeld = holds;
        battle.Player.MoveMouse(position);
    }

    public Vector2 GetPointerScreenPosition() => position;
    public Vector2 GetPointerScreenPosition(int type, int button) => position;
    public bool IsPointerDown(int type, int button) => false;
    public bool IsPointerHolding(int type, int button) => isHeld && type == PointerTypes.MOUSE && button == MouseButtons.LEFT;
    public bool IsPointerUp(int type, int button) => false;
    public int GetActivePointerType() => PointerTypes.MOUSE;

    public bool TryGetPointerScreenPosition(out Vector2 screenPosition)
    {
        screenPosition = position;
        return true;
    }

    public bool TryGetPointerScreenPosition(int type, int button, out Vector2 screenPosition) => TryGetPointerScreenPosition(out screenPosition);
}
