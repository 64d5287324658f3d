/*
 * Looks up a BasicValue by id; callers must handle a null result.
 */
namespace Tessary.Client.Game.Model.BasicValues;

public interface IBasicValuesModelGetter
{
    BasicValue? GetBasicValue(string id);
}
