using System.Collections;

namespace Lumo.Logic.Services;

/// <summary>The game itself: every mod's content, the triggers, and the runner of callbacks.</summary>
public interface IGlobalGame : IGameContent, IGameTriggerSystem
{
    /// <summary>The namespace of the built-in content.</summary>
    string DefaultNamespace { get; }

    bool IsMobile();
    bool UseMobileLayout();
    /// <summary>Runs a routine frame by frame on the main thread; the task ends with it.</summary>
    Task StartCoroutine(IEnumerator routine);
    NamespaceID[] GetAllUnlockConditions();
}
