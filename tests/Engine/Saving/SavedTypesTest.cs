/*
 * Sends values of many types through a store and checks what comes back, both as objects and as
 * JSON text. Some tests save and restart, others place JSON in the files by hand to act as a
 * damaged save or one from a newer game. Reading such a file leaves out what the game does not
 * know, and writing must still keep it. To see these hidden parts, the tests read the saved values
 * again as JsonElement.
 */
using System.Text.Json;

namespace Corvamere.Engine.Tests;

/// <summary>Every kind of member that a game saves must be loaded with the same value, order and type.</summary>
public sealed class SavedTypesTest
{
    /// <summary>
    /// The numbers have gaps, so a number in the file cannot be mistaken for a position. Metals are
    /// written by number as values but by name as dictionary keys.
    /// </summary>
    private enum Metal { None, Iron = 26, Gold = 79, Lead = 82 }

    /// <summary>
    /// Equality by value lets a newly made Cell find its entry in a loaded dictionary.
    /// </summary>
    private readonly record struct Cell(int X, int Y);

    /// <summary>
    /// Mixes a property with fields, since both kinds of member have to be saved.
    /// </summary>
    private sealed class Body
    {
        public string? Owner { get; set; }
        public Metal Core;
        public double Mass;
        public Vector3 Place;
        public Dictionary<Metal, int>? Store;
        public DateTime? Seen;
        public int[] Levels = [];
    }

    public static TheoryData<object, string> Values()
    {
        // Stands in the list twice, and both places must come back with the full content.
        var shared = new Body
        {
            Core = Metal.Gold,
            Mass = 0.5,
            Place = new(1.5f, 0, -2),
            Store = new() { [Metal.Lead] = 3, [Metal.Iron] = 1 },
            Levels = [3, 0, 2],
            Seen = new(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc),
        };
        // The text is the exact JSON expected, or null where the written value serves as its own
        // measure. Enum keys give an object, while struct keys give a list of Key and Value pairs.
        // The entries are not sorted by number, so a changed order shows.
        return new()
        {
            { 1e38, "1E+38" },
            { double.PositiveInfinity, "\"Infinity\"" },
            { Metal.Gold, "79" },
            { new Vector2(0.1f, -3e5f), """{"X":0.1,"Y":-300000}""" },
            { new DateTime(2031, 5, 6, 7, 8, 9, DateTimeKind.Utc), "\"2031-05-06T07:08:09Z\"" },
            { new Dictionary<Metal, double> { [Metal.Lead] = 1, [Metal.None] = 2, [Metal.Iron] = 0.5 }, """{"Lead":1,"None":2,"Iron":0.5}""" },
            { new Dictionary<Cell, int[]> { [new(2, -1)] = [4], [new(0, 7)] = [] },
              """[{"Key":{"X":2,"Y":-1},"Value":[4]},{"Key":{"X":0,"Y":7},"Value":[]}]""" },
            { new HashSet<Metal> { Metal.Lead, Metal.Iron, Metal.Gold }, "[82,26,79]" },
            { new List<Body> { shared, new(), shared }, null! },
        };
    }

    [Theory]
    [MemberData(nameof(Values), DisableDiscoveryEnumeration = true)]
    public void A_value_survives_a_restart(object value, string? json)
    {
        var saves = new SaveFixture();
        var store = saves.Start();
        store.Put("Player", "_value", value, value.GetType());
        Assert.True(store.SaveAndWait());

        Assert.True(saves.Start().TryGet("Player", "_value", value.GetType(), out var loaded));

        Assert.Equivalent(value, loaded, strict: true);
        // Equivalent ignores the order of collections, so the texts are compared as well.
        Assert.Equal(json ?? SaveText(value), SaveText(loaded));
    }

    [Fact]
    public void A_date_without_a_zone_and_a_local_date_are_kept_as_the_same_moment()
    {
        var saves = new SaveFixture();
        var store = saves.Start();
        var moment = new DateTime(2031, 5, 6, 7, 8, 9, DateTimeKind.Utc);
        store.Put("Player", "_local", moment.ToLocalTime(), typeof(DateTime));
        // A date without a zone is taken as UTC, so it keeps its digits.
        store.Put("Player", "_bare", DateTime.SpecifyKind(moment, DateTimeKind.Unspecified), typeof(DateTime));

        // Equality of dates ignores their kind, so the kind is compared separately.
        Assert.Equal(
            (moment, DateTimeKind.Utc), (SaveFixture.Get<DateTime>(store, "Player", "_local"), SaveFixture.Get<DateTime>(store, "Player", "_local").Kind));
        Assert.Equal(moment, SaveFixture.Get<DateTime>(store, "Player", "_bare"));
    }

    [Fact]
    public void The_file_cannot_choose_the_type_of_a_value()
    {
        var saves = new SaveFixture();
        saves.Files.Files["Player.dat"] = """{"_value":{"$type":"System.IO.FileInfo","Owner":"me"},"_other":[1]}"""u8.ToArray();
        var store = saves.Start();

        // The type asked for decides and "$type" is ignored like any unknown member. It causes no
        // error either, as the only one below is about _other.
        Assert.Equal("me", SaveFixture.Get<Body>(store, "Player", "_value").Owner);
        Assert.False(store.TryGet("Player", "_other", typeof(Body), out _));
        Assert.StartsWith("The value _other in Player.dat cannot be read", Assert.Single(saves.Errors), StringComparison.Ordinal);
    }

    [Fact]
    public void Unknown_values_of_a_newer_version_are_ignored_and_written_back()
    {
        var saves = new SaveFixture();
        // Holds four things this game cannot place: a day it does not know, an object where it
        // expects a string, a key it never asks for, and unknown entries inside a body.
        var newer = """
            {"_pages":{"Monday":1,"Someday":{"Pages":2},"Friday":3},"_title":{"Text":"new"},"_later":[7],
            "_bodies":[{"Owner":"me","Rings":[3],"Store":{"Iron":1,"Wood":2}},{"Owner":"you"}]}
            """u8.ToArray();
        saves.Files.Files["Player.dat"] = newer;
        var store = saves.Start();

        var pages = SaveFixture.Get<Dictionary<DayOfWeek, int>>(store, "Player", "_pages");
        Assert.Equal(new() { [DayOfWeek.Monday] = 1, [DayOfWeek.Friday] = 3 }, pages);
        Assert.False(store.TryGet("Player", "_title", typeof(string), out _));
        store.Put("Player", "_title", "old", typeof(string));
        // Clearing removes just the days the game knows. Someday was never visible in the
        // dictionary, so it has to be written back after Sunday.
        pages.Clear();
        pages[DayOfWeek.Sunday] = 4;
        store.Put("Player", "_pages", pages, typeof(Dictionary<DayOfWeek, int>));
        var bodies = SaveFixture.Get<List<Body>>(store, "Player", "_bodies");
        // Rings and Wood belong to the body and not to its position, so they must move with it to
        // index 1.
        bodies.Reverse();
        store.Put("Player", "_bodies", bodies, typeof(List<Body>));
        Assert.True(store.SaveAndWait());
        // Putting _title replaces an object that could not be read, so the bytes of the old file
        // are kept beside it.
        Assert.Equal(newer, saves.Files.Files["Player.dat.unread1"]);

        store = saves.Start();
        Assert.Equal("""{"Sunday":4,"Someday":{"Pages":2}}""", SaveFixture.Get<JsonElement>(store, "Player", "_pages").GetRawText());
        Assert.Equal([7], SaveFixture.Get<int[]>(store, "Player", "_later"));
        var body = SaveFixture.Get<JsonElement>(store, "Player", "_bodies")[1];
        Assert.Equal("""[3] {"Iron":1,"Wood":2}""", $"{body.GetProperty("Rings")} {body.GetProperty("Store")}");
    }

    [Fact]
    public void Records_with_a_kind_that_only_a_newer_game_knows_stay_in_the_file()
    {
        var saves = new SaveFixture();
        // No Metal has the number 990. A record with it is withheld from the game and kept in the
        // file, whereas the unreadable Mass costs only that member, so "bad" stays visible.
        saves.Files.Files["Player.dat"] = """
            {"_bodies":[{"Owner":"new","Core":990},{"Owner":"me","Core":26},{"Owner":"bad","Mass":"x"}],"_metals":[79,990],
            "_worn":{"Monday":990,"Friday":79},"_places":[{"Key":{"X":1,"Y":2},"Value":[{"Core":990}]}]}
            """u8.ToArray();
        var store = saves.Start();

        var bodies = SaveFixture.Get<List<Body>>(store, "Player", "_bodies");
        Assert.Equal(["me", "bad"], bodies.Select(static body => body.Owner));
        // Index 1 is "bad" in the list the game sees. The withheld "new" must not be removed in
        // its place.
        bodies.RemoveAt(1);
        // Written by the first call of Save below.
        store.Put("Player", "_bodies", bodies, typeof(List<Body>));
        Save<List<Metal>>("_metals", static metals => Assert.Equal([Metal.Gold], metals));
        Save<Dictionary<DayOfWeek, Metal>>("_worn", static worn => Assert.Equal(new() { [DayOfWeek.Friday] = Metal.Gold }, worn));
        Save<Dictionary<Cell, Body[]>>("_places", static places => Assert.Empty(places[new Cell(1, 2)]));

        store = saves.Start();
        Assert.Equal(
            ["me", "new"],
            SaveFixture.Get<JsonElement>(store, "Player", "_bodies").EnumerateArray().Select(static body => body.GetProperty("Owner").GetString()));
        Assert.Equal("[79,990]", SaveFixture.Get<JsonElement>(store, "Player", "_metals").GetRawText());
        Assert.Equal("""{"Friday":79,"Monday":990}""", SaveFixture.Get<JsonElement>(store, "Player", "_worn").GetRawText());
        Assert.Equal("""[{"Key":{"X":1,"Y":2},"Value":[{"Core":990}]}]""", SaveFixture.Get<JsonElement>(store, "Player", "_places").GetRawText());

        // Puts the value back just as it was read. It lacks the withheld parts, and saving it must
        // not drop them from the file.
        void Save<T>(string key, Action<T> check)
        {
            var value = SaveFixture.Get<T>(store, "Player", key);
            check(value);
            store.Put("Player", key, value, typeof(T));
            Assert.True(store.SaveAndWait());
        }
    }

    [Fact]
    public void Records_have_no_amount_below_zero_and_miss_nothing()
    {
        var saves = new SaveFixture();
        saves.Files.Files["Player.dat"] = """{"_body":{"Mass":-4,"Place":{"X":-1,"Y":0,"Z":2},"Store":{"Iron":-3,"Gold":2},"Levels":null}}"""u8.ToArray();
        var body = SaveFixture.Get<Body>(saves.Start(), "Player", "_body");
        // Amounts below zero become 0, here the mass of -4 and the iron of -3, but a coordinate
        // may be negative, so X stays -1.
        Assert.Equal((0, new Vector3(-1, 0, 2), 0, 2), (body.Mass, body.Place, body.Store![Metal.Iron], body.Store[Metal.Gold]));
        // A null for a list gives an empty one, so the game needs no check for it.
        Assert.Empty(body.Levels);
    }

    private static string SaveText(object? value) =>
        JsonDocument.Parse(new SaveJsonWriter(new SaveSettings().Types).Write(value, value!.GetType()).ToArray()).RootElement.GetRawText();
}
