namespace Lumo.View.Dialogs.Options;

/// <summary>Marks what players see of the options: a group that holds nothing of it is hidden.</summary>
public interface IOptionsDialogElement;
