/*
 * Decodes a batch of requests, reading each object twice so that the order of its members does not
 * matter. ReadAll first collects id, service and method, then rewinds and lets ReadRequest decode
 * the parameters. An item without these three makes the whole result null, whereas an unknown
 * method or a bad parameter only yields a ReceivedRequest with a problem, and the batch goes on. A
 * Complaints object acts as the reader's log, and its count shows ReadRequest when a value was not
 * decoded cleanly.
 */
using System.Runtime.CompilerServices;
using System.Text.Json;
using Tessary.Api.Json.Codecs;

namespace Tessary.Api.Json;

/// <summary>
/// Reads the requests that the server receives. A request is refused if its parameters do not fit its class.
/// </summary>
public static class ServerRequestReader
{
    /// <summary>
    /// Reads a batch of requests. The JSON must not include the signature. Returns null unless the JSON is an array of requests
    /// with id, service and method.
    /// </summary>
    public static List<ReceivedRequest>? Read(ReadOnlySpan<byte> json) =>
        WireReader.ReadDocument(json, new Complaints(), ReadAll);

    private static List<ReceivedRequest>? ReadAll(ref WireReader reader)
    {
        if (reader.Token != JsonTokenType.StartArray)
            return null;

        var requests = new List<ReceivedRequest>();
        for (var index = 0; reader.NextItem(index); index++)
        {
            if (reader.Token != JsonTokenType.StartObject)
                return null;

            var start = reader.Json;
            var header = new Envelope();
            while (reader.NextMember())
                header.ReadMember(ref reader);
            if (header is not { Id: { } id, Service: { } service, Method: { } method })
                return null;

            var end = reader.Json;
            reader.Json = start;
            var request = ReadRequest(ref reader, id, new ServiceMethod(service, method));
            request.Request?.AgreedPremium = header.AgreedPremium;
            requests.Add(request);
            // A refused request leaves the reader somewhere inside the object, so the end is
            // restored before the next item.
            reader.Json = end;
        }

        return requests;
    }

    private static ReceivedRequest ReadRequest(ref WireReader reader, int id, ServiceMethod name)
    {
        // The lookup ignores the case of each name's first letter, so "MoveBuilding" would also
        // find the class for "moveBuilding". The comparison accepts only the exact spelling.
        if (ServiceCatalogue.FindRequest(name.Service, name.Method) is not { } type || ServiceMethod.Of(type) != name)
            return Refused("There is no such method.");
        if (!reader.AdvanceToMember(JsonConsts.RequestDataTag) || reader.Token != JsonTokenType.StartArray)
            return Refused("It has no list of parameters.");

        // Creates the request without calling its constructor, because the parameters are not read yet.
        var request = (ServerRequest)RuntimeHelpers.GetUninitializedObject(type);
        // Field initialisers have not run either, so the id is still 0 here and the request
        // counter is untouched.
        request.RequestId = id;
        var parameters = ServiceCatalogue.ParametersOf(type);
        var complaints = (Complaints)reader.Log!;
        for (var index = 0; index < parameters.Count; index++)
        {
            var parameter = parameters[index];
            var before = complaints.Count;
            if (!reader.NextItem(index))
                return Refused($"The parameter {parameter.Name} is missing.");
            // Nothing has been assigned yet, so a string or int? property is still null and
            // accepts a JSON null. An int property holds 0, so its null goes on to the codec.
            if (reader.Token == JsonTokenType.Null && parameter.GetValue(request) is null)
                continue;
            // A codec can succeed and still have logged a skipped or guessed detail, so a higher
            // count also refuses the parameter.
            if (!Codec.For(parameter.PropertyType).TryReadObject(ref reader, out var value) || complaints.Count > before)
                return Refused($"The parameter {parameter.Name} is no {TypeNames.Of(parameter.PropertyType)}.");
            parameter.SetValue(request, value);
        }

        // Asks for one item more than declared; finding one means the list is too long.
        return reader.NextItem(parameters.Count)
            ? Refused($"It takes only {parameters.Count} parameters.")
            : new ReceivedRequest(id, name, request, null);

        ReceivedRequest Refused(string problem) => new(id, name, null, problem);
    }

    private sealed class Complaints : IWireLog
    {
        public int Count { get; private set; }

        public void Warning(string message) => Count++;

        public void Error(string message) => Count++;

        public void Breadcrumb(string message) => Count++;
    }
}
