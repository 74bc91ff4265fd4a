using Lumo.Platform.Scenes;

namespace Lumo.View.Dialogs.Options;

/// <summary>Marks anything else that keeps its group in sight.</summary>
public sealed class OptionsDialogElement : Component, IOptionsDialogElement;
