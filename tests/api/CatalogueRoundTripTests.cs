using System.Text;
using Tessary.Api.Json;
using Tessary.Api.Records;

namespace Tessary.Api.Tests;

public sealed class CatalogueRoundTripTests
{
    private readonly Samples samples = new(seed: 1);
    private readonly RecordingWireLog log = new();

    [Theory]
    [InlineData(ClassTagPosition.First)]
    [InlineData(ClassTagPosition.Last)]
    public void Every_record_survives(ClassTagPosition classTag)
    {
        Assert.NotEmpty(VoTable.Types);
        foreach (var type in VoTable.Types)
        {
            foreach (var sent in new[] { samples.Record(type), Activator.CreateInstance(type) }.Cast<AbstractVO>())
            {
                var received = WireJson.Deserialize<AbstractVO>(WireJson.Serialize(sent, classTag), log);
                Assert.Equal(Samples.Describe(sent), Samples.Describe(received));
            }
        }

        Assert.Empty(log.Lines);
    }

    /// <summary>The wire carries public fields and would leave a property out without a word.</summary>
    [Fact]
    public void No_record_keeps_a_value_in_a_property() => Assert.Equal(
        [], VoTable.Types.SelectMany(type => type.GetProperties()).Where(property => property.CanWrite));

    [Fact]
    public void Every_request_reaches_the_server_as_its_own_class()
    {
        Assert.NotEmpty(ServiceCatalogue.RequestTypes);
        foreach (var type in ServiceCatalogue.RequestTypes)
        {
            var constructor = type.GetConstructors().Single();
            var arguments = constructor.GetParameters().Select(parameter => samples.Value(parameter.ParameterType)).ToArray();
            var sent = (ServerRequest)constructor.Invoke(arguments);
            var body = Encoding.UTF8.GetBytes(new JsonServerRequestConverter("token").ConvertServerRequest([sent]));

            Assert.True(RequestSignature.TryVerify(body, "token", RequestSignature.ConfiguredSecret, out var json));
            var received = Assert.Single(ServerRequestReader.Read(json)!);
            Assert.Null(received.Problem);
            Assert.IsType(type, received.Request);
            Assert.Equal(sent.RequestId, received.Request.RequestId);
            Assert.Equal(Samples.Describe(arguments), Samples.Describe(received.Request.GetRequestData()));
        }
    }

    [Fact]
    public void Every_response_reaches_the_client_as_its_own_class()
    {
        var sent = ServiceCatalogue.ResponseTypes.Select((type, id) =>
        {
            var response = (ServerResponse)Activator.CreateInstance(type)!;
            var data = type.GetProperty("ResponseData")!;
            data.SetValue(response, samples.Value(data.PropertyType));
            response.RequestId = id;
            return response;
        }).ToList();

        var received = new JsonServerResponsesConverter(log).CreateResponses(ServerResponseWriter.Write(sent))!;

        Assert.Equal(sent.Select(ResponseDecodingTests.Describe), received.Select(ResponseDecodingTests.Describe));
        Assert.Empty(log.Lines);
    }
}
