/*
 * Builds one start-up reply with 2000 buildings, writes it both in the server's format and as
 * plain JSON, and times the converter against JsonSerializer. Run first makes sure that both
 * decoders yield the same data, then reports sizes, time and allocation. Entity, Product and
 * Amounts derive their values from a number, so the data is the same in every run.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Api.Services;

namespace Tessary.Benchmarks;

/// <summary>
/// Decodes the start-up reply of a very large city. The baseline is <see cref="JsonSerializer"/>, which fills the same classes
/// from simpler JSON. That JSON names no service or method, and names a class only where a field can hold several classes.
/// </summary>
internal sealed class DecodingBenchmark : IBenchmark
{
    private static readonly string[] Goods = ["money", "supplies", "marble", "steel", "planks", "crystal", "scrolls", "silk"];

    public void Run(Report report)
    {
        var startup = new StartupVO
        {
            resources = Amounts(1, Goods.Length),
            city_map = new CityMapVO { entities = [.. Enumerable.Range(1, 2000).Select(Entity)] },
        };
        var reply = ServerResponseWriter.Write([new ResponseStartupServiceGetData { RequestId = 1, ResponseData = startup }]);
        // These options serve for both writing and reading, so the two must agree. JsonSerializer
        // passes over public fields unless IncludeFields is set.
        var options = new JsonSerializerOptions
        {
            IncludeFields = true,
            IgnoreReadOnlyProperties = true,
            DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
            TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { NameStates } },
        };
        var plain = JsonSerializer.SerializeToUtf8Bytes(startup, options);
        var converter = new JsonServerResponsesConverter();

        // Compares the results by writing both out again. This also runs each decoder once before
        // the timing begins.
        if (!WireJson.Serialize(Ours()).SequenceEqual(WireJson.Serialize(Baseline())))
            throw new InvalidOperationException("The two decoders disagree, so their times cannot be compared.");

        report.Figure("size of the reply", reply.Length / 1e6, "MB");
        report.Figure("size of the baseline's text", plain.Length / 1e6, "MB");
        report.Ratio("decoding the start-up reply", 1.3, () => Ours(), () => Baseline());
        // A share of the baseline's memory: 0.5 would mean half as much.
        report.Figure("allocation", (double)Report.Allocated(() => Ours()) / Report.Allocated(() => Baseline()), "×", 1);

        StartupVO Ours() => ((ResponseStartupServiceGetData)converter.CreateResponses(reply)![0]!).ResponseData;
        StartupVO Baseline() => JsonSerializer.Deserialize<StartupVO>(plain, options)!;
    }

    private static void NameStates(JsonTypeInfo info)
    {
        if (info.Type != typeof(AbstractStateVO))
            return;
        info.PolymorphismOptions = new JsonPolymorphismOptions();
        // Without these entries, a state in a field of the base class would be written with the
        // base's members only. The class name goes into the JSON and tells the reader which class
        // to create.
        foreach (var state in VoTable.Types.Where(type => type.IsSubclassOf(info.Type)))
            info.PolymorphismOptions.DerivedTypes.Add(new JsonDerivedType(state, state.Name));
    }

    /// <summary>
    /// Ids 1 to 2000 get cells of their own in rows of 80: id 165 stands at x = 5, y = 2. Every
    /// third building is idle.
    /// </summary>
    private static CityMapEntityVO Entity(int id) => new()
    {
        id = id,
        cityentity_id = $"P_Humans_Workshop_{id % 15 + 1}",
        type = "production",
        level = id % 15 + 1,
        player_id = 4711,
        x = id % 80,
        y = id / 80,
        connected = true,
        state = id % 3 == 0 ? new IdleVO() : new ProducingVO { next_state_transition_in = id * 7, current_product = Product(id) },
    };

    private static CityEntityProductVO Product(int id) => new()
    {
        name = "Beverages",
        asset_name = $"supplies_{id % 6}",
        production_time = 3600,
        production_option = id % 6 + 1,
        premiumCostFactor = 1.25,
        revenue = Amounts(id, 1),
        requiredResources = Amounts(id, 2),
    };

    /// <summary>
    /// At most as many kinds as there are goods may be asked for; beyond that a name comes twice
    /// and ToDictionary throws. Amounts(7, 2) gives 259 silk and 296 money.
    /// </summary>
    private static CityResourceVO Amounts(int seed, int kinds) =>
        new() { resources = Enumerable.Range(seed, kinds).ToDictionary(kind => Goods[kind % Goods.Length], kind => kind * 37) };
}
