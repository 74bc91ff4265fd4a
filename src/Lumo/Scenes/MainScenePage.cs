namespace Lumo.Scenes;

/// <summary>A page that the player can leave.</summary>
public abstract class MainScenePage : ScenePage
{
    /// <summary>Whoever opened the page hears of its end once; the next visit begins without listeners.</summary>
    public event Action? OnReturnClick;

    public override void Hide()
    {
        base.Hide();
        OnReturnClick = null;
    }

    public virtual void Return()
    {
        OnReturnClick?.Invoke();
        Hide();
    }
}
