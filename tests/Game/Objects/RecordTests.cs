/*
 * Checks that a record puts its values into a save at the same positions from which it read them.
 * A Dealer plays the file: with a Random it deals values and lists them, without one it lists what
 * the record hands over. The two lists are compared by position, so the order in which a record
 * calls the Dealer is part of what is tested. A second test feeds RecordFactory two classes with
 * one number.
 */
using System.Reflection;

namespace Quarn.Tests;

public sealed class RecordTests
{
    const int Rounds = 30; // Enough that two fields do not get the same values every time.

    public static TheoryData<Type> Classes => [.. RecordFactory.AllClasses];

    [Theory]
    [MemberData(nameof(Classes))]
    public void Every_field_goes_where_it_came_from(Type type)
    {
        // Kept as the maximum, since a mix-up shows only when the values differ: two swapped
        // fields that both got 1 look right in that round. The round is the seed, so a failure
        // repeats.
        var mostChanged = 0;
        for (var round = 0; round < Rounds; round++)
        {
            var record = (SerializableInternalCC)Activator.CreateInstance(type)!;
            var (read, written) = (new List<object>(), new List<object>());
            Exchange(record, new Dealer(new(round), read));
            Exchange(record, new Dealer(null, written));
            Assert.Equal(read.Count, written.Count);
            mostChanged = Math.Max(mostChanged, read.Zip(written).Count(value => !value.First.Equals(value.Second)));
        }

        // Of the two angles in the file only the second counts.
        Assert.Equal(type.IsAssignableTo(typeof(SerializableBaseCC)) ? 1 : 0, mostChanged);
    }

    [Fact]
    public void A_number_that_two_classes_have_fails_the_build_with_the_next_free_one()
    {
        Assert.Empty(RecordFactory.FindClashes(RecordFactory.AllClasses));
        var clash = Assert.Single(RecordFactory.FindClashes([typeof(SerializableSun), typeof(SecondSun)]));
        Assert.StartsWith("SerializableSun and SecondSun have the same number in saved worlds, 7.", clash);
        Assert.EndsWith("GetUniqueID() => 8.", clash);
    }

    /// <summary>
    /// nameof takes the name of this helper, so it and the non-public method of the record must be
    /// renamed together.
    /// </summary>
    static void Exchange(SerializableInternalCC record, SaveData file) => typeof(SerializableInternalCC)
        .GetMethod(nameof(Exchange), BindingFlags.Instance | BindingFlags.NonPublic)!.Invoke(record, [file]);

    sealed class SecondSun : SerializableBaseCC
    {
        public override int GetUniqueID() => 7;
    }

    /// <summary>Deals out values as if it read them, or notes those that are written.</summary>
    sealed class Dealer(Random? random, List<object> values) : SaveData(isReading: random is not null)
    {
        public override bool IsOlderThan(int version) => false;

        public override byte Byte(byte value) => Pass(value, (byte)Next(2));

        public override uint UInt(uint value) => Pass(value, (uint)Next(3));

        public override double Double(double value) => Pass(value, Next(3));

        public override string? Text(string? text) => Pass(text ?? "", $"Text {Next(3)}");

        /// <summary>
        /// An array counts as its first byte, or as 0 when it is empty.
        /// </summary>
        public override byte[] Bytes(byte[] bytes) => [Byte(bytes.FirstOrDefault())];

        protected override int Count(int count) => Pass(count, 1);

        /// <summary>
        /// Without a Random this gives 0, which Pass drops in favour of the written value.
        /// </summary>
        int Next(int end) => random?.Next(end) ?? 0;

        T Pass<T>(T written, T dealt) where T : notnull
        {
            values.Add(IsReading ? dealt : written);
            return IsReading ? dealt : written;
        }
    }
}
