namespace Lumo.Modding;

public sealed partial class ModResource
{
    public UnlockMetaList? UnlockMetaList { get; set; }
}
