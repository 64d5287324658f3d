/*
 * Read access to the basic values; null means the id has no value.
 */
namespace Tessary.Client.Game.Resources.BasicValues;

public interface IBasicValuesModelGetter
{
    BasicValue? GetBasicValue(string id);
}
