/*
 * Holds the formula parameters until Invalidate drops them, so readers must expect null before the
 * first set and after an invalidation.
 */
namespace Tessary.Client.Game.Spire.Cauldron;

public sealed class CauldronBasicValuesConfigModel
    : InvalidatableModel, ICauldronBasicValuesConfigModelGetter, ICauldronBasicValuesConfigModelSetter
{
    public ICauldronBasicValues? CauldronBasicValues { get; private set; }

    public void SetCauldronBasicValues(ICauldronBasicValues values) => CauldronBasicValues = values;

    public override void Invalidate() => CauldronBasicValues = null;
}
