using System.Reflection;

namespace Quarn.Tests;

public sealed class RecordTests
{
    const int Rounds = 30; // Enough that two fields do not get the same values every time.

    public static TheoryData<Type> Classes => [.. typeof(Game).Assembly.GetTypes()
        .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(SerializableInternalCC)))];

    [Theory]
    [MemberData(nameof(Classes))]
    public void Every_field_goes_where_it_came_from(Type type)
    {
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
    public void Two_classes_with_one_number_are_told_apart_by_the_next_free_one()
    {
        var error = Assert.Throws<InvalidOperationException>(() => RecordFactory.Number([typeof(SerializableSun), typeof(Forgetful)]));
        Assert.StartsWith("Forgetful has the number 7 of SerializableSun", error.Message);
        Assert.EndsWith("GetUniqueID() => 8.", error.Message);
    }

    static void Exchange(SerializableInternalCC record, SaveData file) => typeof(SerializableInternalCC)
        .GetMethod(nameof(Exchange), BindingFlags.Instance | BindingFlags.NonPublic)!.Invoke(record, [file]);

    sealed class Forgetful : SerializableBaseCC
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

        public override byte[] Bytes(byte[] bytes) => [Byte(bytes.FirstOrDefault())];

        protected override int Count(int count) => Pass(count, 1);

        int Next(int end) => random?.Next(end) ?? 0;

        T Pass<T>(T written, T dealt) where T : notnull
        {
            values.Add(IsReading ? dealt : written);
            return IsReading ? dealt : written;
        }
    }
}
