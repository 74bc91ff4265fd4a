/*
 * Button that passes the export of log files to Global.Debugs, enabled in every context.
 */
namespace Lumo.Logic.Options.Widgets;

[AutoOptionWidgetDefinition(LogicOptionWidgetNames.exportLogFiles)]
public class ExportLogFilesOptionButton(string nsp, string name) : OptionButtonDefinition(nsp, name)
{
    public override void OnClick() => Global.Debugs.ExportLogFiles();
}
