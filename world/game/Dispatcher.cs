using System.Collections;
using System.Reflection;
using Tessary.World.Accounts;

namespace Tessary.World.Game;

/// <summary>
/// Calls the handler of a request: a public static method that takes the turn and the request, in a class named
/// <c>...Service</c>. The handler's result becomes the data of the response. Requests without a handler are refused, except for
/// the client's <see cref="Reports"/>. Slow work, such as hashing a password, is done earlier by <see cref="Prepare"/>, and the
/// handler gets the result as its third parameter.
/// </summary>
internal static class Dispatcher
{
    private const string DataProperty = nameof(ServerResponse<>.ResponseData);

    public static readonly IReadOnlyDictionary<Type, MethodInfo> Methods = Discovery.Types
        .Where(type => type.Name.EndsWith("Service", StringComparison.Ordinal))
        .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static))
        .Where(method => method.GetParameters() is [var turn, var request, ..]
            && turn.ParameterType == typeof(Turn) && request.ParameterType.IsSubclassOf(typeof(ServerRequest)))
        .ToDictionary(method => method.GetParameters()[1].ParameterType);

    public static bool HasPreparation(ServerRequest? request) =>
        request is not null && Methods.GetValueOrDefault(request.GetType())?.GetParameters().Length > 2;

    /// <summary>
    /// Does the slow work for a request. Must be called outside of any transaction, so that other players are answered meanwhile.
    /// </summary>
    public static object? Prepare(Account account, ServerRequest request) => Methods[request.GetType()].DeclaringType!
        .GetMethods(BindingFlags.Public | BindingFlags.Static)
        .Single(method => method.GetParameters() is [var first, var second]
            && first.ParameterType == typeof(Account) && second.ParameterType == request.GetType())
        .Invoke(null, BindingFlags.DoNotWrapExceptions, null, [account, request], null);

    /// <param name="prepared">The results of <see cref="Prepare"/>, by request.</param>
    public static void Dispatch(Turn turn, ServerRequest request, IReadOnlyDictionary<ServerRequest, object?> prepared)
    {
        var method = Methods.GetValueOrDefault(request.GetType());
        if (method is null && Reports.Requests.Contains(request.GetType()))
            return;

        if (method is null)
            throw new RefusalException("Not possible here", "This world does not know how to do that.");
        object?[] given = HasPreparation(request) ? [turn, request, prepared[request]] : [turn, request];
        var data = method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, given, null);
        if (ServiceCatalogue.FindResponse(request.GetServiceName(), request.GetServiceMethodName()) is not { } type)
            return;
        var response = (ServerResponse)Activator.CreateInstance(type)!;
        var property = type.GetProperty(DataProperty)!;
        property.SetValue(response, data ?? Neutral(property.PropertyType));
        turn.Responses.Insert(turn.SendsResponsesFirst ? turn.Responses.Count : 0, response);
    }

    // The data of the response if the handler returns nothing: false, 0, or something empty. In a record, texts and collections
    // are empty, and inner records are null.
    private static object Neutral(Type type)
    {
        if (type == typeof(string))
            return "";
        var value = Activator.CreateInstance(type)!;
        if (value is AbstractVO)
        {
            foreach (var field in type.GetFields().Where(each => each.FieldType.IsAssignableTo(typeof(IEnumerable))))
                field.SetValue(value, Neutral(field.FieldType));
        }

        return value;
    }
}
