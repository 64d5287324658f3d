/*
 * Loads the basic values from static data and makes them readable by id. The controller passes
 * each row to the setter interface and the model keeps them in a dictionary. The configuration
 * binds the model to both the getter and the setter interface, so that readers see what the
 * controller wrote.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Resources.BasicValues;

public interface IBasicValuesModelGetter
{
    /// <summary>
    /// Returns null for an unknown id.
    /// </summary>
    BasicValue? GetBasicValue(string id);
}

public interface IBasicValuesModelSetter
{
    /// <exception cref="ArgumentException">The id has a value already.</exception>
    void AddBasicValue(BasicValuesVO vo);
}

public sealed class BasicValuesModel : InvalidatableModel, IBasicValuesModelGetter, IBasicValuesModelSetter
{
    private readonly Dictionary<string, BasicValue> basicValues = [];

    public BasicValue? GetBasicValue(string id) => basicValues.GetValueOrDefault(id);

    /// <summary>
    /// Add throws on an id that is already present, so Invalidate has to run before the same rows
    /// are loaded again.
    /// </summary>
    public void AddBasicValue(BasicValuesVO vo) => basicValues.Add(vo.id, new BasicValue(vo.id, vo.value));

    public override void Invalidate() => basicValues.Clear();
}

public sealed class BasicValuesStaticDataController(IBasicValuesModelSetter values)
    : StaticDataController<BasicValuesVO>(StaticDataConfiguration.BASIC_VALUES)
{
    protected override void SetConfigModelInternal(List<BasicValuesVO> rows) => rows.ForEach(values.AddBasicValue);
}

public sealed class BasicValuesConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<BasicValuesModel>().As<IBasicValuesModelGetter>().As<IBasicValuesModelSetter>()
            .FilledBy<BasicValuesStaticDataController>();
        Model<BasicValuesModelDataProvider>().As<IBasicValuesModelDataProvider>();
    }
}
