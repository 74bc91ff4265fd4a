namespace Lumo.View.Dialogs;

public readonly record struct UserNameItemViewData(string name, Color color);
