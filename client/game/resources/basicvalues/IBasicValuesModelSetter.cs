using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Resources.BasicValues;

public interface IBasicValuesModelSetter
{
    /// <exception cref="ArgumentException">The id has a value already.</exception>
    void AddBasicValue(BasicValuesVO vo);
}
