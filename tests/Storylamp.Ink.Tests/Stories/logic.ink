// Numbers, texts and conditions.
VAR part = 1.5
VAR whole = 7
{whole / 2} {whole % 4} {whole * 1.5} {whole + part} {-whole} {part * 2} {7 / 2.5}
{POW(2, 8)} {FLOOR(2.7)} {CEILING(2.2)} {INT(9.9)} {FLOAT(3)} {MIN(3, 2.5)} {MAX(1, 9)}
{whole > 3 && part < 2} {whole > 3 and not part} {true + true} {1 == 1.0} {not true}
{"a" + 1 + 2.5 + true} {"abc" ? "b"} {"abc" !? "b"} {whole == "7"}
- (again)
{ whole:
- 7: seven
- 8: eight
- else: many
}
{
- whole == 7: A
- whole > 7 && part > 1:
  { whole > 8:
    B
  - else:
    C {part > 5: inline|not}
  }
}
~ whole++
{whole < 10: -> again}
-> END
