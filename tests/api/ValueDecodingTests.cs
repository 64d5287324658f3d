using Tessary.Api.Json;
using Tessary.Api.Records;

namespace Tessary.Api.Tests;

public sealed class ValueDecodingTests
{
    private readonly RecordingWireLog log = new();

    [Theory]
    [InlineData("{'x':1,'odd':{'y':9},'y':null,'__class__':'AIPositionVO'}", "AIPositionVO(0, 1, 0)", "")]
    [InlineData("{'__class__':'PositionVO','\\u0079':'2','x':2.5}", "PositionVO(2, 2)", "")]
    [InlineData("{'__class__':'PositionVO','x':[1],'y':2}", "PositionVO(0, 2)", "Path:  [0].x")]
    [InlineData("{'__class__':'PositionVO','x':3000000000,'y':2}", "PositionVO(0, 2)", "out of range")]
    [InlineData("{'__class__':'GuildVO','x':1}", "PositionVO(1, 0)", "element of  GuildVO which is not a child")]
    [InlineData("{'__class__':'OddVO','x':1}", "PositionVO(1, 0)", "class OddVO using default type PositionVO at [0]")]
    [InlineData("{'x':1}", "PositionVO(1, 0)", "No \"__class__\" property in VO|No type found")]
    [InlineData("[{'__class__':'PositionVO','x':1},{}]", "PositionVO(1, 0)", "Expected VO PositionVO but found Array")]
    [InlineData("[]", "null", "but found Array")]
    [InlineData("5", "null", "Expected VO Object but found Number for PositionVO at [0]")]
    public void Records_are_read_as_well_as_they_can_be(string json, string expected, string logged) =>
        AssertReads<List<PositionVO>>(
            $"[{json},{{'__class__':'PositionVO','y':9}}]", $"[{expected}, PositionVO(0, 9)]", logged);

    [Theory]
    [InlineData("{'__class__':'Dictionary','a':1,'b':'2','c':'x','d':1.5,'e':[1]}", "{'a', 'b' => 1, 2}", "")]
    [InlineData("{'a':1,'b':3000000000,'c':2}", "{'a', 'c' => 1, 2}", "Path:  [0].b")]
    [InlineData("{'a':1,'a':2,'b':3}", null, "twice")]
    [InlineData("[]", null, "Error parsing")]
    public void Amounts_keep_their_sound_entries(string json, string? expected, string logged) =>
        AssertReads<List<Dictionary<string, int>>>($"[{json}]", $"[{expected}]", logged);

    [Fact]
    public void Number_maps_name_the_entries_they_leave_out() => AssertReads<Dictionary<int, int>>(
        "{'__class__':'Dictionary','1':5,'x':6,'2':'7'}", "{1 => 5}", "B Could not parse JSON entry 2 in Dictionary(int,int) ");

    [Fact]
    public void Text_maps_name_the_entries_they_leave_out() => AssertReads<Dictionary<string, string>>(
        "{'__class__':'Dictionary','k':'v','n':3}", "{'k' => 'v'}",
        "B Could not parse JSON entry n in Dictionary(string,string) ");

    [Fact]
    public void Texts_take_numbers_and_leave_dates_alone() => AssertReads<List<string>>(
        "[/* a comment */ 12, '2020-01-02T03:04:05Z', {}, null]", "['12', '2020-01-02T03:04:05Z', null]", "Path:  [2]");

    [Fact]
    public void An_unknown_class_gives_nothing_where_any_record_would_do() =>
        AssertReads<AbstractVO>("{'__class__':'OddVO','a':{}}", "null", "No type found");

    private void AssertReads<T>(string json, string expected, string logged)
    {
        Assert.Equal(expected, Samples.Describe(WireJson.Deserialize<T>(json.Replace('\'', '"'), log)));
        log.AssertLines(logged);
    }
}
