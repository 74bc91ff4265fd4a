namespace Lumo.Engine.Seeds;

/// <summary>The saved piles of the conveyor.</summary>
public class SerializableConveyorSeedSpendRecords
{
    public SerializableConveyorSeedSendRecordEntry?[]? entries;
}
