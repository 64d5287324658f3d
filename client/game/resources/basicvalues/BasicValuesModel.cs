/*
 * Keeps the basic values by id until Invalidate empties them; looking up an unknown id gives null.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Resources.BasicValues;

public sealed class BasicValuesModel : InvalidatableModel, IBasicValuesModelGetter, IBasicValuesModelSetter
{
    private readonly Dictionary<string, BasicValue> basicValues = [];

    public BasicValue? GetBasicValue(string id) => basicValues.GetValueOrDefault(id);

    /// <summary>
    /// Throws on a duplicate id, so a reload needs Invalidate first.
    /// </summary>
    public void AddBasicValue(BasicValuesVO vo) => basicValues.Add(vo.id, new BasicValue(vo.id, vo.value));

    public override void Invalidate() => basicValues.Clear();
}
