namespace Lumo.Options.Dialogs;

public sealed class OptionContextMap : OptionContext, IOptionContextMap;
