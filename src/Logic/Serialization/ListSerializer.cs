using MongoDB.Bson.Serialization.Serializers;

namespace Lumo.Logic.Serialization;

/// <summary>The library's own one makes a second list of each, by reflection.</summary>
internal class ListSerializer<T> : EnumerableSerializerBase<List<T>, T>
{
    protected override object CreateAccumulator() => new List<T>();
    protected override void AddItem(object accumulator, T item) => ((List<T>)accumulator).Add(item);
    protected override List<T> FinalizeResult(object accumulator) => (List<T>)accumulator;
    protected override IEnumerable<T> EnumerateItemsInSerializationOrder(List<T> value) => value;
}
